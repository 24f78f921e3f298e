import type { OpenDialog } from '../phone/dialogs';

/** A dialog of the phone itself, over the app. */
export function Dialog({ dialog }: { dialog: OpenDialog }) {
  const { title, message, picture, thumbnails, buttons, press } = dialog;
  return (
    <div className="dialogLayer">
      <div
        role="alertdialog"
        aria-label={title || message}
        className="dialog"
        style={{ maxHeight: '100%', overflowY: 'auto' }}
      >
        {title && <h3>{title}</h3>}
        {picture ? (
          <img
            src={picture}
            alt={message}
            style={{ display: 'block', maxWidth: '100%', maxHeight: 240, margin: '0 auto 8px' }}
          />
        ) : (
          <p>{message}</p>
        )}
        <div className="dialogButtons">
          {buttons.map((button) => (
            <button key={button} type="button" onClick={() => press(button)}>
              {thumbnails?.[button] && (
                <img
                  src={thumbnails[button]}
                  alt=""
                  style={{ height: 36, marginRight: 10, verticalAlign: 'middle' }}
                />
              )}
              {button}
            </button>
          ))}
        </div>
      </div>
    </div>
  );
}
