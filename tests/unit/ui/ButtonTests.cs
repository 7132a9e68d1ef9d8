/*
 * Checks buttons, hold buttons, groups and dialogs with a scripted pointer and scripted keys.
 * Layout text is turned into widgets by Show, the Listen and Hear helpers write each event into a
 * shared list, and AssertHeard compares that list with the expected words. Time passes only by
 * Headless.Step and Headless.Run, so the pauses between clicks are part of each case. TakeTurns
 * builds the pair of buttons used by the tests on double clicks and waits.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class ButtonTests : WidgetTest
{
    /// <summary>
    /// Leaving the button, a pause and lost focus end a press with a cancel. A button that is
    /// greyed or hidden while held falls silent after "down", yet must give up its block as well.
    /// </summary>
    [Theory]
    [InlineData("inside", "down up")]
    [InlineData("outside", "down cancel")]
    [InlineData("pause", "down cancel")]
    [InlineData("focus lost", "down cancel")]
    [InlineData("greyed", "down")]
    [InlineData("hidden", "down")]
    public void EveryEndOfAPressRestoresTheLookAndFreesTheScreen(string end, string heard)
    {
        var button = Listen(Show<CommonPushButton>("Button @button.on"));
        Input.Press(At(button));
        Headless.Step(2);
        // Shows that the press did block the screen and change the look; otherwise the checks at
        // the end would prove nothing.
        Assert.True(IsBlocked && button.Node.HasState(States.Pressed));

        Action happen = end switch
        {
            "outside" => () => Input.Move(new(400, 0)),
            "pause" => () => Application.SetPaused(true),
            "focus lost" => Input.Cancel,
            "greyed" => () => button.IsInteractable = false,
            "hidden" => () => button.Node.SetActive(false),
            _ => () => { }
            ,
        };
        happen();
        Headless.Step();
        // The finger is lifted in every case, also after the press has already ended, and this
        // late release must not bring a click.
        Input.Release(Input.Primary.Position);
        Input.Leave();
        Headless.Step(3);

        AssertHeard(heard);
        Assert.Equal((false, false, 0f), (IsBlocked, CommonPushButton.IsWorking, button.Node.Rect.Y));
    }

    /// <summary>
    /// The first button gives up exclusive touch, but the second finger is still turned away: of
    /// the three events Listen records for the other button, none is heard.
    /// </summary>
    [Fact]
    public void SecondFingerGetsNothingWhileOneButtonIsHeld()
    {
        var buttons = Show("Across gap=40\n  Tool sign=plus isExclusiveTouch=no\n  Tool sign=minus").GetAllBelow<CommonPushButton>();
        Hear(buttons[0].OnClickUp, "first");
        Listen(buttons[1]);
        Input.IsMultiTouchEnabled = true;
        Input.Press(At(buttons[0]));
        Input.Press(At(buttons[1]), 1);
        Input.Release(At(buttons[1]), 1);
        Input.Release(At(buttons[0]));
        Headless.Step(6);
        AssertHeard("first");
    }

    [Fact]
    public void HoldRepeatsUntilTheButtonIsGreyedAndThenTapsAgain()
    {
        var hold = Listen(Show<CommonHoldButton>("Tool sign=plus + CommonHoldButton"));
        // A press of 0.3 seconds ends as a click. One of a full second passes into a hold, which
        // is heard once at its start, then three times repeated, then released, with no click.
        PointerScript.Hold(At(hold), 0.3f);
        AssertHeard("click");
        PointerScript.Hold(At(hold), 1);
        AssertHeard("once hold hold hold release");

        // Added after the recording listener, so the first "hold" is still written down before the
        // button greys. Neither a repeat, a release nor a click follows, and the next tap works as
        // usual.
        hold.OnHold.AddListener(() => hold.Button.IsInteractable = false);
        PointerScript.Hold(At(hold), 1);
        hold.Button.IsInteractable = true;
        PointerScript.Click(hold.Node);
        AssertHeard("once hold click");
    }

    [Fact]
    public void ListTakesTheDragFromAPressedButtonWhichThenNeitherClicksNorHolds()
    {
        var scroll = Show<ScrollArea>("Scroll 400x300\n  Button @button.on x200 + CommonHoldButton\n  Box x900");
        var hold = Listen(scroll.Node.GetBelow<CommonHoldButton>()!);
        // The inner button is recorded too, since its "down" comes from there and not from the
        // hold button.
        Listen(hold.Button);
        PointerScript.Drag(At(hold), At(hold) + new Vector2(0, 80), frames: 15);
        // A second is long enough for a hold, as the hold test shows, so silence here means that
        // the drag has ended the press for good.
        Headless.Run(1);
        AssertHeard("down");
        Assert.True(scroll.Position.Y > 60 && !IsBlocked);
    }

    [Fact]
    public void GroupReportsOnlyRealChangesAndNeverGreysTheChosenOne()
    {
        var group = Show<CommonPushButtonGroup>("OnOff");
        group.OnUpdateSelectButton.AddListener(button => Heard.Add($"{button.Index}"));
        group.SelectedIndex(1);
        // Button 1 is already chosen, so this click is no change; the three actions give only the
        // two reports "1 0".
        PointerScript.Click(group.Buttons[1].Node);
        PointerScript.Click(group.Buttons[0].Node);
        AssertHeard("1 0");
        Assert.Equal([(true, false), (false, false)], group.Buttons.Select(button => (button.IsOn, button.Node.HasState(States.Grey))));
    }

    /// <summary>
    /// Dragging the first button onto the second is the wish (1, 2). With swapping on, the second's
    /// move (2, 1) is reported as well and the button ends at home 1; with it off, the button
    /// returns to home 0.
    /// </summary>
    [Theory]
    [InlineData("yes", "(2, 1) (1, 2)", 1)]
    [InlineData("no", "(1, 2)", 0)]
    public void DraggedButtonSwapsOrOnlyReportsTheWish(string swaps, string changes, int slot)
    {
        var line = "\n  Tool sign=plus + CommonDragButton";
        var group = Show<CommonDragButtonGroup>($"Across gap=20 + CommonDragButtonGroup isSwapPosition={swaps}{line}{line}{line}");
        group.OnChangesEvent.AddListener(moves => Heard.AddRange(moves.Select(move => move.ToString())));
        // Taken before the drag, as the buttons move with it and the places could not be read
        // afterwards.
        var homes = group.commonDragButtons.ConvertAll(At);
        PointerScript.Drag(homes[0], homes[1] + new Vector2(5, 5));
        AssertHeard(changes);
        Assert.Equal(0, Vector2.Distance(homes[slot], At(group.commonDragButtons[0])), 0.1);
    }

    [Fact]
    public void KeysGoToTheCornersOfWhatIsInFront()
    {
        const string question = "Question @button.on icon=gull\n    MainAnswer @button.on once=no";
        var screen = Show($"Box\n  Back\n  Main @button.on once=no\n  Veil blur=0\n  {question}");
        var (buttons, dialog) = (screen.GetAllBelow<CommonPushButton>(), screen.GetBelow<CommonUniqueDialog>()!);
        Hear(buttons[0].OnClickUp, "back");
        Hear(buttons[1].OnClickUp, "main");
        dialog.OnClickButton.AddListener(type => Heard.Add($"{type}"));
        dialog.Open();
        // The dialog is still opening, and these presses add nothing: neither the dialog nor the
        // covered buttons may take them.
        PressBoth();
        RunUntil(() => dialog.DialogState == DialogState.Opened);
        Headless.Step(2);
        PressBoth();
        RunUntil(() => dialog.DialogState == DialogState.Closed);
        // The veil lies over the two outer buttons, so it has to go before they can take the keys
        // again.
        screen.GetBelow<Veil>()!.Node.SetActive(false);
        Headless.Run(0.5f);
        PressBoth();
        AssertHeard("Normal1 Back main back");

        // Beyond the edge nothing covers them, but nobody can see them either.
        screen.Rect.Y += Display.Height;
        Headless.Step(2);
        PressBoth();
        AssertHeard("");

        static void PressBoth()
        {
            PointerScript.Press(Key.Enter);
            Broker.Default.Publish(new BackButtonMessage());
        }
    }

    /// <summary>
    /// The second click is swallowed only if it comes soon, at the same place and onto a Button. At
    /// 0.6 seconds, at 60 beside the spot, or on a PaperButton or Tool it counts.
    /// </summary>
    [Theory]
    [InlineData("Button", 0.2f, 0, "first")]
    [InlineData("Button", 0.2f, 60, "first second")]
    [InlineData("Button", 0.6f, 0, "first second")]
    [InlineData("PaperButton", 0.2f, 0, "first second")]
    [InlineData("Tool", 0.2f, 0, "first second")]
    public void ADoubleClickCountsOnceWhateverStandsThereByThen(string next, float seconds, float aside, string heard)
    {
        var (first, second) = TakeTurns($"{next} 200x");
        PointerScript.Click(At(first));
        // A tenth of a second is left for the clicking itself, so that the two clicks lie about
        // the given time apart.
        Headless.Run(seconds - 0.1f);
        PointerScript.Click(At(second) + new Vector2(aside, 0));
        AssertHeard(heard);
    }

    [Fact]
    public void WhoClicksSteadilyIsNotLeftWithADeadButton()
    {
        var button = Show<CommonPushButton>("Button @button.on");
        Hear(button.OnClickUp, "up");
        for (var click = 0; click < 6; click++)
        {
            PointerScript.Click(button.Node);
            Headless.Run(0.2f);
        }
        // Six clicks with short pauses give three results: a swallowed click must not start the
        // guard anew, or all but the first would be lost.
        AssertHeard("up up up");
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.8f)]
    public void WhoGoesOnClickingThroughAWaitPressesNothingThatComesOfIt(float every)
    {
        var (first, second) = TakeTurns("MainAnswer @button.off");
        PointerScript.Click(first.Node);
        var holder = new Node("Holder").Add<ClickArea>();
        ComponentLocator.Get<TapBlocker>().Block(holder);
        // Clicks go on for about two seconds of waiting, 7 times at 0.3 and 3 times at 0.8; none
        // may reach the second button.
        for (var waited = 0f; waited < 2; waited += every)
        {
            Headless.Run(every);
            PointerScript.Click(second.Node);
        }
        // The wait ends halfway between two clicks, so the next one comes half an interval after
        // the screen is free. It belongs to the same run of clicks and must still be ignored.
        Headless.Run(every / 2);
        ComponentLocator.Get<TapBlocker>().Unblock(holder);
        Headless.Run(every / 2);
        PointerScript.Click(second.Node);
        AssertHeard("first");

        // Half a second without a click ends the run, and the second button answers again.
        Headless.Run(0.5f);
        PointerScript.Click(second.Node);
        AssertHeard("second");
    }

    [Theory]
    [InlineData(0.4f, 3)]
    [InlineData(2, 15)]
    public void QuickClicksThatOutlastAWaitPressNothingThatComesOfIt(float wait, int clicks)
    {
        var (first, second) = TakeTurns("MainAnswer @button.off");
        PointerScript.Click(first.Node);
        var holder = new Node("Holder").Add<ClickArea>();
        ComponentLocator.Get<TapBlocker>().Block(holder);
        for (var click = 1; click <= clicks; click++)
        {
            Headless.Run(0.1f);
            // A round counts as 0.2 seconds, 0.1 of it for the click. With a wait of 0.4 the
            // screen is freed in round 3, just before the last click; with 2 it is freed in round
            // 11, and rounds 11 to 15 click on a free screen and still press nothing. Later rounds
            // unblock the same holder again.
            if (click * 0.2f > wait)
                ComponentLocator.Get<TapBlocker>().Unblock(holder);
            Headless.Step();
            PointerScript.Click(second.Node);
        }
        AssertHeard("first");
    }

    [Fact]
    public void ALaterWaitTakesNoPressOfWhoHasClickedThroughAnother()
    {
        var (first, second) = TakeTurns("MainAnswer @button.off");
        PointerScript.Click(first.Node);
        var holder = new Node("Holder").Add<ClickArea>();
        Wait();
        PointerScript.Click(second.Node);
        ComponentLocator.Get<TapBlocker>().Unblock(holder);
        // Two quiet seconds separate the waits, so the click made during the first must be
        // forgotten by the end of the second.
        Headless.Run(2);
        Wait();
        ComponentLocator.Get<TapBlocker>().Unblock(holder);
        Headless.Run(0.2f);
        PointerScript.Click(second.Node);
        AssertHeard("first second");

        void Wait()
        {
            ComponentLocator.Get<TapBlocker>().Block(holder);
            Headless.Run(1);
        }
    }

    /// <summary>
    /// Enter takes a main answer only if it is marked once=no or takesEnter, and a back answer only
    /// if it stands alone. Beside a plain main answer there is something to decide, so nothing is
    /// pressed.
    /// </summary>
    [Theory]
    [InlineData("MainAnswer @button.on once=no", "Normal1")]
    [InlineData("MainAnswer @button.on takesEnter", "Normal1")]
    [InlineData("MainAnswer @button.on", "")]
    [InlineData("BackAnswer", "Back")]
    [InlineData("BackAnswer\n  MainAnswer @button.on", "")]
    public void EnterLeadsOnAndDecidesNothing(string answers, string heard)
    {
        var dialog = Show<CommonUniqueDialog>($"Question @button.on icon=gull\n  {answers}");
        dialog.OnClickButton.AddListener(type => Heard.Add($"{type}"));
        dialog.Open();
        RunUntil(() => dialog.DialogState == DialogState.Opened);
        Headless.Step(2);
        PointerScript.Press(Key.Enter);
        AssertHeard(heard);
    }

    /// <summary>
    /// The lock is a second button stretched over the first as its child. Enter goes to the one on
    /// top, just as a click would.
    /// </summary>
    [Fact]
    public void EnterDoesNotPassALock()
    {
        var screen = Show("Box\n  Main @button.on once=no\n    Touch left=0 right=0 top=0 bottom=0 + CommonPushButton");
        var buttons = screen.GetAllBelow<CommonPushButton>();
        Hear(buttons[0].OnClickUp, "main");
        Hear(buttons[1].OnClickUp, "lock");
        PointerScript.Press(Key.Enter);
        AssertHeard("lock");
    }

    /// <summary>The second button comes to the place of the first when that is clicked.</summary>
    (CommonPushButton First, CommonPushButton Second) TakeTurns(string second)
    {
        // The second button waits inside a hidden box, so it is only found with includeInactive;
        // the order in the layout decides which is first.
        var buttons = Show($"Box\n  MainAnswer @button.on\n  Box hidden\n    {second}")
            .GetAllBelow<CommonPushButton>(includeInactive: true);
        Hear(buttons[0].OnClickUp, "first");
        Hear(buttons[1].OnClickUp, "second");
        // The change happens within the first button's own click, so whatever the finger does next
        // meets the second button.
        buttons[0].OnClickUp.AddListener(() =>
        {
            buttons[0].Node.SetActive(false);
            buttons[1].Node.Parent!.SetActive(true);
        });
        return (buttons[0], buttons[1]);
    }

    CommonPushButton Listen(CommonPushButton button)
    {
        Hear(button.OnClickDown, "down");
        Hear(button.OnClickUp, "up");
        Hear(button.OnClickCancel, "cancel");
        return button;
    }

    /// <summary>
    /// Records only the hold button's events; the press events of its inner button need a Listen of
    /// their own.
    /// </summary>
    CommonHoldButton Listen(CommonHoldButton hold)
    {
        Hear(hold.OnClicked, "click");
        Hear(hold.OnHoldOnce, "once");
        Hear(hold.OnHold, "hold");
        Hear(hold.OnReleased, "release");
        return hold;
    }
}
