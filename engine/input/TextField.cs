using SkiaSharp;

namespace Korvane.Engine;

public enum TextKind { Any, Integer, Alphanumeric, Password }

/// <summary>Lets the player write into a text. The label should span a clipped parent, which it slides in.</summary>
public sealed class TextField : Component, IPressHandler, IDragHandler, IKeyboardHandler
{
    const char Mask = '●';

    readonly TextEntry entry = new();
    TextCursor? cursor;
    string composition = "";

    public Text Label { get; set; } = null!;

    /// <summary>Shown while the field is empty.</summary>
    public Node? Placeholder { get; set; }

    public TextKind Kind { get; set; }

    /// <summary>Shows a password as it is written.</summary>
    public bool IsUnveiled
    {
        get;
        set
        {
            field = value;
            if (IsCreated)
                Show();
        }
    }

    /// <summary>In 16-bit units; 0 for none.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>How many lines the label may have; 0 for any number.</summary>
    public int LineLimit { get; set; }

    /// <summary>Enter breaks the line instead of ending the entry.</summary>
    public bool Multiline { get; set; }

    public SKColor CursorColor { get; set; } = SKColors.Black;

    /// <summary>Sees each character that the player adds; it answers with the one to take, or with zero to drop it.</summary>
    public Func<char, char>? Validator { get; set; }

    /// <summary>Raised on a real change, also one made by code.</summary>
    public LayoutEvent ValueChanged { get; } = new();

    public LayoutEvent EditBegan { get; } = new();

    /// <summary>Raised on Enter and on every loss of focus.</summary>
    public LayoutEvent EditEnded { get; } = new();

    /// <summary>Raised on Enter, after <see cref="EditEnded"/>, while a pointer could press the field as well.</summary>
    public LayoutEvent Submitted { get; } = new();

    public bool IsFocused => Input.Focus == this;

    /// <summary>What stands in the field, with what an input method is still composing there.</summary>
    public string Value
    {
        get => Fit(composition) is { Length: > 0 } composed ? entry.With(composed) : entry.Text;
        set => Edit(() => Replace(value));
    }

    Vector2 IKeyboardHandler.CaretPosition => Label.Rect.ToCanvas(Label.CaretAt(ShownCaret).Center);

    bool IsVeiled => Kind == TextKind.Password && !IsUnveiled;
    int ShownCaret => composition.Length > 0 ? entry.Start + composition.Length : entry.Caret;

    public void SetSilently(string value)
    {
        Replace(value);
        Show();
    }

    public void Focus()
    {
        if (IsFocused || !IsActiveAndEnabled)
            return;
        Input.Focus = this;
        Node.SetState(States.On, true);
        Show();
        EditBegan.Invoke();
    }

    public void OnPointerDown(Pointer pointer)
    {
        Focus();
        MoveCaret(pointer, extend: false);
    }

    public void OnPointerUp(Pointer pointer) { }

    public void OnDrag(Pointer pointer) => MoveCaret(pointer, extend: true);

    void IKeyboardHandler.OnText(string text) => Edit(() => Insert(text));

    void IKeyboardHandler.OnComposition(string text) => Edit(() => composition = text);

    void IKeyboardHandler.KeepComposition() => Edit(() => Insert(composition));

    bool IKeyboardHandler.OnKey(Key key, bool shift)
    {
        if (key >= Key.F1)
            return false;
        // While an input method composes, the keys are its own.
        if (composition.Length > 0)
            return true;
        if (key is Key.Escape or Key.Tab || (key == Key.Enter && !Multiline))
        {
            Input.Focus = null;
            if (key == Key.Enter)
                return Submit();
            if (key == Key.Tab)
                Neighbour(shift ? -1 : 1)?.Focus();
            // An empty field has nothing to lose, so the key goes on to close what it stands in.
            return key != Key.Escape || entry.Text.Length > 0;
        }
        Edit(() => Apply(key, shift));
        return true;
    }

    void IKeyboardHandler.OnFocusLost()
    {
        Node.SetState(States.On, false);
        Edit(() => Insert(composition));
        EditEnded.Invoke();
    }

    protected override void OnCreated()
    {
        (Label.Markup, Label.Overflows) = (false, true);
        cursor = new Node("cursor", Label.Node).Add(new TextCursor(Label) { Color = CursorColor });
        Show();
    }

    protected override void OnDisabled()
    {
        if (IsFocused)
            Input.Focus = null;
    }

    /// <summary>False if the key is left to the button that it presses elsewhere.</summary>
    bool Submit()
    {
        // Whoever is sent the text may refuse it, and an empty field has yet to be filled. Either way the player can write on.
        var (isSent, isBlank) = (Submitted.ListenerCount > 0, string.IsNullOrWhiteSpace(entry.Text));
        if (isSent || isBlank)
            Focus();
        // What covers it all for a moment is usually the answer to the last Enter, on its way.
        if (PointerEvents.Pick(Node.Rect.CanvasBounds.Center)?.IsAtOrBelow(Node) == true)
            Submitted.Invoke();
        return isSent || !isBlank;
    }

    void Apply(Key key, bool shift)
    {
        switch (key)
        {
            case Key.Left or Key.Right:
                entry.Step(key == Key.Right, shift);
                break;
            case Key.Up or Key.Down when Multiline:
                var caret = Label.CaretAt(entry.Caret);
                entry.MoveTo(Label.IndexAt(caret.Center + new Vector2(0, key == Key.Up ? caret.Size.Y : -caret.Size.Y)), shift);
                break;
            case Key.Home or Key.End:
                entry.MoveTo(key == Key.Home ? 0 : int.MaxValue, shift);
                break;
            case Key.Backspace or Key.Delete:
                entry.Erase(key == Key.Delete);
                break;
            case Key.Enter:
                Insert("\n");
                break;
            case Key.SelectAll:
                entry.SelectAll();
                break;
            case Key.Copy or Key.Cut when !IsVeiled && entry.Selected.Length > 0:
                Device.Current.Clipboard = entry.Selected;
                if (key == Key.Cut)
                    entry.Erase(forward: true);
                break;
            case Key.Paste:
                Insert(Device.Current.Clipboard);
                break;
        }
    }

    void Replace(string text)
    {
        composition = "";
        entry.Set(CharacterLimit > 0 ? TextEntry.Cut(text, CharacterLimit) : text);
    }

    void Insert(string text)
    {
        composition = "";
        if (Fit(text) is { Length: > 0 } accepted)
            entry.Insert(accepted);
    }

    /// <summary>As much of it as the field takes and has room for.</summary>
    string Fit(string text)
    {
        if (text.Length == 0)
            return "";
        var accepted = string.Concat(text.Select(Plain).Select(character => Validator?.Invoke(character) ?? character).Where(Accepts));
        if (CharacterLimit > 0)
            accepted = TextEntry.Cut(accepted, CharacterLimit - entry.With("").Length);
        while (accepted.Length > 0 && LineLimit > 0 && Label.Measure(entry.With(accepted), Label.Rect.Size.X).LineCount > LineLimit)
            accepted = TextEntry.Cut(accepted, accepted.Length - 1);
        return accepted;
    }

    // An input method writes letters and digits as wide ones.
    char Plain(char character) => Kind != TextKind.Any && character is >= '！' and <= '～' ? (char)(character - '！' + '!') : character;

    bool Accepts(char character) => Kind switch
    {
        TextKind.Integer => char.IsAsciiDigit(character),
        TextKind.Alphanumeric => char.IsAsciiLetterOrDigit(character),
        // What every keyboard has.
        TextKind.Password => character is >= '!' and <= '~',
        _ => !char.IsControl(character) || (Multiline && character == '\n'),
    };

    void MoveCaret(Pointer pointer, bool extend)
    {
        if (IsFocused && composition.Length == 0)
            Edit(() => entry.MoveTo(Label.IndexAt(Label.Rect.ToLocal(pointer.Position)), extend));
    }

    void Edit(Action change)
    {
        var former = Value;
        change();
        Show();
        if (Value != former)
            ValueChanged.Invoke();
    }

    void Show()
    {
        var isComposing = composition.Length > 0;
        var shown = isComposing ? entry.With(composition) : entry.Text;
        Label.Value = IsVeiled ? new string(Mask, Value.Length) : shown;
        Placeholder?.SetActive(shown.Length == 0);
        cursor?.Node.SetActive(IsFocused);
        cursor?.Mark(ShownCaret, isComposing ? entry.Start : entry.Anchor);
        Label.Rect.Offset = IsFocused ? OffsetThatShowsCaret() : default;
    }

    Vector2 OffsetThatShowsCaret()
    {
        var (caret, window) = (Label.CaretAt(ShownCaret), Label.Rect.Bounds);
        var least = new Vector2(window.Min.X - caret.Min.X, Multiline ? window.Min.Y - caret.Min.Y : 0);
        var most = new Vector2(window.Max.X - caret.Max.X - TextCursor.Width, Multiline ? window.Max.Y - caret.Max.Y : 0);
        // No blank is left behind the end of a text that has grown shorter.
        least.X = Math.Max(least.X, Multiline ? 0 : Math.Min(0, window.Size.X - TextCursor.Width - Label.PreferredWidth));
        return Vector2.Min(most, Vector2.Max(least, Label.Rect.Offset));
    }

    TextField? Neighbour(int step)
    {
        var canvas = Node.GetAbove<Canvas>();
        var fields = Scenes.FindAll<TextField>()
            .FindAll(other => other is { IsActiveAndEnabled: true } && other.Node.GetAbove<Canvas>() == canvas);
        return fields.ElementAtOrDefault(fields.IndexOf(this) + step);
    }
}
