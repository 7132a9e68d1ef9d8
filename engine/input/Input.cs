namespace Korvane.Engine;

/// <summary>Keys and pointers as they stand in this frame. The window feeds it, and so do tests, through the same calls.</summary>
public static class Input
{
    static readonly Queue<Report> Reports = new();
    static readonly Pointer[] AllPointers = [new(0), new(1)];
    static ulong keysHeld;
    static ulong keysPressed;

    enum Kind { Move, Press, Release, Leave, Cancel, Wheel, KeyDown, KeyRepeat, KeyUp, Text, Composition }

    /// <summary>The mouse, or the first finger.</summary>
    public static Pointer Primary => AllPointers[0];

    public static ReadOnlySpan<Pointer> Pointers => AllPointers;

    /// <summary>The one switch for all pointer input. What is sorted in front with the errors ignores it.</summary>
    public static bool IsEnabled { get; set; } = true;

    public static bool IsMultiTouchEnabled { get; set; }
    public static bool AnyHeld => keysHeld != 0 || AllPointers[0].IsDown || AllPointers[1].IsDown;

    /// <summary>How far the wheel turned in this frame, in notches.</summary>
    public static Vector2 Wheel { get; private set; }

    /// <summary>Who is being typed into. Keys that it uses up are not reported as pressed.</summary>
    public static IKeyboardHandler? Focus
    {
        get => field.OrNull();
        set
        {
            var former = Focus;
            field = value;
            if (former is not null && former != value)
                Guard.Run(former.OnFocusLost, former);
        }
    }

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool WasPressed(Key key) => (keysPressed & Bit(key)) != 0;

    public static void Move(Vector2 position, int pointer = 0) => Reports.Enqueue(new(Kind.Move, pointer, position));
    public static void Press(Vector2 position, int pointer = 0) => Reports.Enqueue(new(Kind.Press, pointer, position));
    public static void Release(Vector2 position, int pointer = 0) => Reports.Enqueue(new(Kind.Release, pointer, position));

    /// <summary>The mouse left the window, or a finger the glass.</summary>
    public static void Leave(int pointer = 0) => Reports.Enqueue(new(Kind.Leave, pointer));

    /// <summary>The window lost the keyboard: presses end without a click. What is being written waits for the player.</summary>
    public static void Cancel() => Reports.Enqueue(new(Kind.Cancel));

    public static void TurnWheel(Vector2 notches) => Reports.Enqueue(new(Kind.Wheel, Position: notches));

    public static void KeyDown(Key key, bool shift = false, bool isRepeat = false) =>
        Reports.Enqueue(new(isRepeat ? Kind.KeyRepeat : Kind.KeyDown, Key: key, Shift: shift));

    public static void KeyUp(Key key) => Reports.Enqueue(new(Kind.KeyUp, Key: key));
    public static void Type(string text) => Reports.Enqueue(new(Kind.Text, Text: text));
    public static void Compose(string text) => Reports.Enqueue(new(Kind.Composition, Text: text));

    internal static void Step()
    {
        (keysPressed, Wheel) = (0, default);
        foreach (var pointer in AllPointers)
            PointerEvents.Age(pointer);

        // A press or a release ends the frame's reading, so that even the quickest click is seen as both.
        while (Reports.TryDequeue(out var report))
        {
            var pointer = AllPointers[report.Pointer];
            // A second finger that is down goes on to the end, also where no other would be heard.
            if (IsMultiTouchEnabled || pointer == Primary || pointer.IsDown || report.Kind == Kind.Leave)
                Handle(report, pointer);
            if (report.Kind is Kind.Press or Kind.Release)
                break;
        }
        foreach (var pointer in AllPointers)
            PointerEvents.Hover(pointer);
    }

    internal static void Reset()
    {
        Reports.Clear();
        (keysHeld, keysPressed, IsEnabled, IsMultiTouchEnabled, Focus) = (0, 0, true, false, null);
        for (var id = 0; id < AllPointers.Length; id++)
            AllPointers[id] = new Pointer(id);
    }

    static ulong Bit(Key key) => 1UL << (int)key;

    static void Handle(in Report report, Pointer pointer)
    {
        switch (report.Kind)
        {
            case Kind.Move:
                PointerEvents.Move(pointer, report.Position);
                break;
            case Kind.Press:
                PointerEvents.Press(pointer, report.Position);
                break;
            case Kind.Release:
                PointerEvents.Move(pointer, report.Position);
                PointerEvents.Release(pointer, isCancelled: false);
                break;
            case Kind.Leave when !pointer.IsDown:
                pointer.Phase = PointerPhase.Away;
                break;
            case Kind.Cancel:
                foreach (var each in AllPointers)
                    PointerEvents.Release(each, isCancelled: true);
                keysHeld = 0;
                Focus?.KeepComposition();
                break;
            case Kind.Wheel:
                Wheel += report.Position;
                PointerEvents.TurnWheel(pointer, report.Position);
                break;
            case Kind.KeyDown or Kind.KeyRepeat:
                keysHeld |= Bit(report.Key);
                if (Focus?.OnKey(report.Key, report.Shift) != true && report.Kind == Kind.KeyDown)
                    keysPressed |= Bit(report.Key);
                break;
            case Kind.KeyUp:
                keysHeld &= ~Bit(report.Key);
                break;
            case Kind.Text:
                Focus?.OnText(report.Text);
                break;
            case Kind.Composition:
                Focus?.OnComposition(report.Text);
                break;
        }
    }

    readonly record struct Report(
        Kind Kind, int Pointer = 0, Vector2 Position = default, Key Key = default, bool Shift = false, string Text = "");
}
