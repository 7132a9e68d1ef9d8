/*
 * Turns SDL events into calls on Input and switches the system's text input on and off with the
 * focused field. GameWindow passes Handle the events that it does not deal with itself, and calls
 * FollowFocus in each frame after the loop's step. Positions go through Picture, which
 * GameWindow.Fit sets before the first event is read and again at each change of size. On the
 * canvas the origin is in the middle and y points up, whereas in the window y points down from the
 * top left.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvane.Engine;

/// <summary>Translates the window's mouse, finger, key and text events for <see cref="Input"/>.</summary>
sealed unsafe class WindowInput(SDL_Window* window)
{
    const int CaretHeight = 24;

    /// <summary>
    /// The finger in each slot, or null where it is free. The index is the pointer number that
    /// Input gets, so two fingers count at a time.
    /// </summary>
    readonly SDL_FingerID?[] fingers = new SDL_FingerID?[2];
    /// <summary>
    /// The field for which text input is on; null while it is off.
    /// </summary>
    IKeyboardHandler? writer;

    /// <summary>Where the canvas lies in the window, in pixels.</summary>
    public SKRectI Picture { get; set; }

    public void Handle(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Move(ToCanvas(happening.motion.x, happening.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Press(ToCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Release(ToCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(new Vector2(happening.wheel.x, happening.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Input.Leave();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                // With the slots empty, later motion and lift events of these fingers find no slot
                // and are dropped, so a cancelled press is not released afterwards.
                Array.Clear(fingers);
                Input.Cancel();
                StopWriting();
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_UP:
                HandleFinger(happening.Type, happening.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                HandleKey(happening.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Type(happening.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Compose(happening.edit.GetText() ?? "");
                break;
        }
    }

    /// <summary>The input method is on only while a field is edited, with its candidates at the caret.</summary>
    public void FollowFocus()
    {
        // Set in every frame, because the caret can move while the focus stays. The area is
        // centred on the caret: for a caret at y = 100 it reaches from 88 to 112.
        if (Input.Focus is { } focus)
        {
            var caret = ToWindow(focus.CaretPosition);
            var area = new SDL_Rect { x = (int)caret.X, y = (int)caret.Y - CaretHeight / 2, w = 1, h = CaretHeight };
            SDL_SetTextInputArea(window, &area, 0);
        }
        // Without the keyboard's focus the window counts as having no field, so text input stops
        // then too.
        var next = SDL_GetKeyboardFocus() == window ? Input.Focus : null;
        if (next == writer)
            return;
        // On the way from one field to another it is off for a frame, or it would go on composing in the second.
        if (writer is not null)
            StopWriting();
        else
        {
            SDL_StartTextInput(window);
            writer = next;
        }
    }

    // The field has kept what was being composed. An input method that is switched off may send the same once more.
    void StopWriting()
    {
        SDL_StopTextInput(window);
        SDL_FlushEvents((uint)SDL_EventType.SDL_EVENT_TEXT_EDITING, (uint)SDL_EventType.SDL_EVENT_TEXT_INPUT);
        writer = null;
    }

    /// <summary>
    /// Null for a key that is not passed on. F1 to F4 are mapped by distance, SDLK_F3 to Key.F1 +
    /// 2, so these four must stay in sequence in Key.
    /// </summary>
    static Key? KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_A => Key.SelectAll,
        SDL_Keycode.SDLK_C => Key.Copy,
        SDL_Keycode.SDLK_X => Key.Cut,
        SDL_Keycode.SDLK_V => Key.Paste,
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F4 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        _ => null,
    };

    void HandleKey(in SDL_KeyboardEvent happening)
    {
        // Repeats are left out, or holding F11 down would flip the window back and forth.
        if (happening is { key: SDL_Keycode.SDLK_F11 } && happening.down && !happening.repeat)
            SDL_SetWindowFullscreen(window, !SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        if (KeyOf(happening.key) is not { } key)
            return;

        // AltGr, which writes letters, is reported as Ctrl with Alt.
        var isShortcut = (happening.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0
            && (happening.mod & SDL_Keymod.SDL_KMOD_ALT) == 0;
        // A release is passed on whatever the modifiers, since Ctrl may be let go before the
        // letter. A press of A, C, X or V counts only as a shortcut; otherwise it is writing and
        // arrives as text. The range test needs SelectAll to Paste to lie together in Key.
        if (!happening.down)
            Input.KeyUp(key);
        else if (isShortcut || key is < Key.SelectAll or > Key.Paste)
            Input.KeyDown(key, (happening.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, happening.repeat);
    }

    void HandleFinger(SDL_EventType type, in SDL_TouchFingerEvent finger)
    {
        // A new finger takes the first free slot; a moving or lifted one looks for its own. With
        // finger 7 in slot 0, finger 9 gets slot 1, and a third finds none and is ignored until it
        // is put down anew.
        var id = Array.IndexOf(fingers, type == SDL_EventType.SDL_EVENT_FINGER_DOWN ? null : finger.fingerID);
        if (id < 0)
            return;
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        // SDL gives a finger's place as a share of the window from 0 to 1. Times the window's
        // size, it is in the same units as the mouse's.
        var position = ToCanvas(finger.x * width, finger.y * height);
        fingers[id] = type == SDL_EventType.SDL_EVENT_FINGER_UP ? null : finger.fingerID;
        if (type == SDL_EventType.SDL_EVENT_FINGER_DOWN)
            Input.Press(position, id);
        else if (type == SDL_EventType.SDL_EVENT_FINGER_MOTION)
            Input.Move(position, id);
        else
        {
            Input.Release(position, id);
            // Unlike a mouse, a lifted finger no longer points anywhere.
            Input.Leave(id);
        }
    }

    /// <summary>
    /// The width alone gives the scale for both directions, as the letter-boxed picture keeps the
    /// canvas's shape.
    /// </summary>
    float UnitsPerPixel => Display.Width / (float)Picture.Width;

    /// <summary>
    /// Window units become pixels by the density, then canvas units from the picture's middle. With
    /// density 2, a picture 2560 pixels wide at the left edge and a canvas of 1280 units, x = 740
    /// is pixel 1480, 200 right of the middle, and gives 100.
    /// </summary>
    Vector2 ToCanvas(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density - Picture.MidX, Picture.MidY - y * density) * UnitsPerPixel;
    }

    /// <summary>
    /// Undoes ToCanvas step by step, so a change to one needs the same in the other.
    /// </summary>
    Vector2 ToWindow(Vector2 point) =>
        new Vector2(Picture.MidX + point.X / UnitsPerPixel, Picture.MidY - point.Y / UnitsPerPixel) / SDL_GetWindowPixelDensity(window);
}
