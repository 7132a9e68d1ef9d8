/*
 * Drives dialogs, toasts, a tooltip and the purchase shield through headless frames and checks
 * what they report and which nodes stay active. Each test shows a layout, acts on the widget, then
 * lets frames or seconds pass before it looks, because opening, fading and queueing take time.
 * Events and displayed texts go into the inherited Heard list, so one string checks both their
 * content and their order.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class WindowTests : WidgetTest
{
    const string Sheet = """
        Sheet @button.on icon=gull
          Tab @button.on
          Tab @button.off
          pages: Box
          pages: Box
          BackAnswer
          MainAnswer @button.on
        """;

    [Theory]
    [InlineData(0, "closed")]
    [InlineData(1, "closed")]
    [InlineData(6, "closed")]
    [InlineData(30, "opened closed")]
    public void CloseAtAnyMomentEndsClosedOnce(int frames, string heard)
    {
        // The frame counts put the close before, during and after the opening. Up to 6 frames the
        // opening has not finished, so "opened" must not be heard; after 30 it must. The second
        // Close must not add another "closed".
        var dialog = Show<CommonUniqueDialog>(Sheet);
        Hear(dialog.OnOpened, "opened");
        Hear(dialog.OnClosed, "closed");
        dialog.Open();
        Headless.Step(frames);
        dialog.Close();
        dialog.Close();
        Headless.Run(1);
        AssertHeard(heard);
        Assert.False(dialog.Node.ActiveSelf || IsBlocked);
    }

    [Fact]
    public void TabsOfTheLayoutTurnItsPagesAndParametersTakeTheirPlace()
    {
        var dialog = Show<CommonUniqueDialog>(Sheet);
        dialog.OnTabChanged.AddListener((index, isOn) => Heard.Add($"{index}{(isOn ? '+' : '-')}"));
        dialog.Open();
        Headless.Run(0.5f);
        PointerScript.Click(dialog.tabGroup!.Buttons[1].Node);
        // Opening turns tab 0 on and tab 1 off; the click then reverses both, the old tab going
        // off before the new one comes on.
        AssertHeard("0+ 1- 0- 1+");
        Assert.Equal([false, true], dialog.pages.Select(page => page.ActiveSelf));

        dialog.Open(new Parameters("Other", [new(ButtonType.Normal1, "Go")], new Node("Page")));
        // With parameters the layout's own pages and tabs are all hidden, and of its buttons just
        // the one labelled by the parameters remains.
        Assert.DoesNotContain(dialog.pages.Concat(dialog.tabGroup.Buttons.Select(tab => tab.Node)), node => node.ActiveSelf);
        Assert.Equal("Go", dialog.buttons.Single(button => button.Node.ActiveSelf).NameText);
    }

    [Fact]
    public void ToastsComeInTurnAndOneSenderCannotRepeatItself()
    {
        var toast = Show<CommonToast>("Toast");
        var other = new Node("Other").Add<ClickArea>();
        toast.ShowToast("first");
        toast.ShowToast("dropped");
        other.ShowToast("second");
        // Each pass notes the text and then outlasts one toast. A toast still up after 3.6 seconds
        // would be noted twice. "dropped" has the same sender as "first" and is lost, while
        // "second" comes from another node and waits its turn.
        while (!toast.IsStandby)
        {
            Heard.Add(toast.contentText.Value);
            Headless.Run(3.6f);
        }
        AssertHeard("first second");
        toast.ShowToast("again");
        Assert.False(toast.Node.IsConcealed);
        toast.ForceClear();
        Assert.True(toast.Node.IsConcealed);
    }

    [Fact]
    public void ToastThatAnswersAClickTakesThePlaceOfTheFormerAnswer()
    {
        var toast = Show<CommonToast>("Toast");
        var locks = Show("Across gap=40\n  Tool sign=plus\n  Tool sign=minus").GetAllBelow<CommonPushButton>();
        foreach (var (index, button) in locks.Index())
            button.OnClickUp.AddListener(() => button.ShowToast($"Rank {index}"));
        // One second is less than a toast's time, so reading "Rank 1" here shows that it replaced
        // "Rank 0" and did not queue behind it.
        foreach (var button in locks)
        {
            PointerScript.Click(button.Node);
            Headless.Run(1);
            Heard.Add(toast.contentText.Value);
        }
        // This call comes from outside a click and its text is read with no frame in between, so
        // the replacement must be immediate.
        locks[1].ShowToast("Rank 2");
        Heard.Add(toast.contentText.Value);
        AssertHeard("Rank 0 Rank 1 Rank 2");
        Headless.Run(4);
        Assert.True(toast.IsStandby);
    }

    [Theory]
    [InlineData("left=0 top=0")]
    [InlineData("right=0 bottom=0")]
    public void TipStandsBesideItsWidgetOnScreenAndGoesWithIt(string corner)
    {
        var screen = Show($"Box\n  *thing: Box 60 {corner}\n  Tooltip");
        var (thing, tip) = (screen.Find("thing")!, screen.GetBelow<CommonTooltip>()!);
        // The overlay message comes with IsAdd true when the tip appears and false when it goes,
        // which gives "True False" at the end.
        Broker.Default.Subscribe<BackButtonScreenOverlayMessage>(message => Heard.Add($"{message.IsAdd}"));
        Broker.Default.Publish(new ActiveDirectTextSettingTooltipMessage(thing, "Lamp", "Hum,\nand read."));
        var balloon = tip.balloon.Rect.CanvasBounds;
        // A widget in a corner leaves no room on two sides, so the balloon has to choose its side
        // by the screen's edges and still not cover the widget.
        Assert.True(screen.Rect.Contains(balloon.Min) && screen.Rect.Contains(balloon.Max) && !balloon.Overlaps(thing.Rect.CanvasBounds));
        thing.Destroy();
        Headless.Step();
        AssertHeard("True False");
    }

    [Fact]
    public void ShieldShownAgainWhileItFadesStays()
    {
        var shield = Show<PurchasingShield>("Shield");
        // Three frames of hiding leave the fade unfinished when the shield is shown again. The 60
        // frames after that give the old fade time to end, and its end must not switch the node
        // off.
        foreach (var (isPurchasing, frames) in new[] { (true, 30), (false, 3), (true, 60) })
        {
            shield.SetActive(isPurchasing);
            Headless.Step(frames);
        }
        Assert.True(shield.tweener.Node.ActiveSelf);
        shield.SetActive(false);
        Headless.Run(1);
        Assert.False(shield.tweener.Node.ActiveSelf);
    }
}
