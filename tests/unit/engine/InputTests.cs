/*
 * Sends pointer, wheel and keyboard input to a small screen and checks what its components hear
 * and in which order. The constructor builds a list 300 high around content 1000 high, with a
 * button inside whose Listener writes to heard. Tests send input, let frames pass, and then
 * compare heard or the list's position.
 */
namespace Korvane.Tests.Engine;

public sealed class InputTests : EngineTest
{
    readonly List<string> heard = [];
    readonly Node screen;
    readonly ScrollArea list;
    readonly Node button;

    public InputTests()
    {
        screen = new Node("screen");
        var window = Box("list", screen, 400, 300);
        window.Add<Touch>();
        var content = Box("content", window, 400, 1000);
        content.Rect.Top = 0;
        list = window.Add(new ScrollArea { Content = content });
        button = Box("button", content, 200, 100);
        // The button spans 100 to 200 from the top of the list, whose middle is at 150, so a
        // pointer at the default position (0, 0) lands on it.
        button.Rect.Top = 100;
        button.Add<Touch>();
        button.Add(new Listener(heard));
        Headless.Step();
    }

    [Fact]
    public void AQuickClickIsSeenWhole()
    {
        Input.Press(default);
        // Press and release both come before a frame has passed, and still neither may be lost.
        Input.Release(default);
        Headless.Step(2);
        Assert.Equal(["enter", "down", "up", "click"], heard);
    }

    [Fact]
    public void DraggingTheListReleasesItsButtonWithoutAClickAndSpringsBackFromTheEnd()
    {
        PointerScript.Drag(default, new Vector2(0, 120));
        Assert.Equal(["enter", "down", "up while dragging", "exit"], heard);
        Assert.True(list.Position.Y > 100);

        // This speed would carry the list far past its end; it must come to rest at 1000 - 300 =
        // 700.
        list.Velocity = new Vector2(0, 9000);
        Headless.Run(3);
        Assert.Equal((new Vector2(0, 700), Vector2.Zero), (list.Position, list.Velocity));
    }

    [Fact]
    public void AListThatClosesUnderTheFingerIsNoLongerHeld()
    {
        Input.Press(default);
        Input.Move(new Vector2(0, 50));
        Headless.Step(2);
        Assert.True(list.IsDragging);
        // The list is closed before the release is sent, so it must let go without it.
        screen.SetActive(false);
        Input.Release(new Vector2(0, 50));
        Headless.Step();
        screen.SetActive(true);
        Headless.Run(1);
        Assert.Equal((false, 0), (list.IsDragging, list.Position.Y));
    }

    [Fact]
    public void ThePressedObjectGetsItsReleaseFromUnderABlocker()
    {
        Input.Press(default);
        Headless.Step();
        // Added last, the blocker lies over the button. The hover ends, but the release still goes
        // to the pressed button, and no click follows.
        new Node("blocker", screen).Add<Touch>();
        Headless.Step();
        Input.Release(default);
        Headless.Step();
        Assert.Equal(["enter", "down", "exit", "up"], heard);
    }

    [Fact]
    public void OnlyErrorDialogsAnswerWhileInputIsOff()
    {
        Input.IsEnabled = false;
        PointerScript.Click(button);
        Assert.Empty(heard);
        // Input is still off; the button answers now because the canvas above it is in the error
        // layer.
        screen.Add(new Canvas { Layer = SortingLayer.ErrorAndMaintenance });
        PointerScript.Click(button);
        Assert.Contains("click", heard);
    }

    [Fact]
    public void TheWheelStopsAtTheEnds()
    {
        Input.Move(default);
        Input.TurnWheel(new Vector2(0, -100));
        Headless.Run(1);
        Assert.Equal(700, list.Position.Y);
    }

    [Fact]
    public void AnAreaWithNothingToScrollLeavesTheWheelToTheListAroundIt()
    {
        // Content 50 high in an area 100 high leaves nothing to scroll, so one turn of the wheel
        // must move the outer list by one WheelStep.
        button.Add(new ScrollArea { Content = Box("short", button, 100, 50) });
        Input.Move(default);
        Input.TurnWheel(new Vector2(0, -1));
        Headless.Run(1);
        Assert.Equal(list.WheelStep, list.Position.Y);
    }

    [Fact]
    public void AFieldKeepsPairsWholeAndEndsItsEditBeforeTheClickThatTakesItsFocus()
    {
        var box = Box("field", screen, 300, 50);
        box.Rect.Top = 0;
        box.Add<Touch>();
        var field = box.Add(new TextField { Label = new Node("label", box).Add<Text>(), CharacterLimit = 4 });
        field.EditEnded.AddListener(() => heard.Add($"ended with {field.Value}"));
        PointerScript.Click(box);

        Input.Compose("ね");
        // 𠮷 takes two UTF-16 units, so this text has 1 + 2 + 2 = 5 for a limit of 4. A cut at 4
        // would split the second pair, so it is dropped whole, and Backspace later removes both
        // halves of the first.
        Input.Type("ネ𠮷𠮷");
        Headless.Step();
        Assert.Equal("ネ𠮷", field.Value);
        PointerScript.Press(Key.Backspace);
        Assert.Equal("ネ", field.Value);

        Input.Type("リの灯");
        PointerScript.Press(Key.SelectAll);
        Input.Type("モルウェナ");
        // The text typed over the selection was cut from 5 characters to 4. Its end is heard
        // before down, so whatever the click starts can rely on the finished value.
        PointerScript.Click(button);
        Assert.Equal(["enter", "ended with モルウェ", "down", "up", "click", "exit"], heard);
    }

    static Node Box(string name, Node parent, float width, float height)
    {
        var node = new Node(name, parent);
        (node.Rect.Width, node.Rect.Height) = (width, height);
        return node;
    }

    sealed class Listener(List<string> heard) : Component, IPressHandler, IClickHandler, IHoverHandler
    {
        public void OnPointerDown(Pointer pointer) => heard.Add("down");
        public void OnPointerUp(Pointer pointer) => heard.Add(pointer.IsDragging ? "up while dragging" : "up");
        public void OnClick(Pointer pointer) => heard.Add("click");
        public void OnPointerEnter(Pointer pointer) => heard.Add("enter");
        public void OnPointerExit(Pointer pointer) => heard.Add("exit");
    }
}
