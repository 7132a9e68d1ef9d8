/*
 * Checks who gets a tap while several holders block the screen, by recording whether the button or
 * the blocker was hit.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class TapBlockerTests : EngineTest
{
    [Fact]
    public void TouchesComeThroughOnlyWhenTheLastHolderHasLeft()
    {
        List<string> taps = [];
        var button = Layouts.Parse("Touch + Canvas frontTop + ClickArea").Instantiate<ClickArea>();
        button.OnClick.AddListener(() => taps.Add("button"));
        Broker.Default.Subscribe<ClickedTapBlocker>(_ => taps.Add("blocker"));
        var (blocker, forgetful) = (ComponentLocator.Get<TapBlocker>(), new Node("Forgetful").Add<ClickArea>());

        // Blocking twice with Block is undone by one Unblock, so the first tap reaches the button.
        // BlockEnqueue counts: two calls and one UnblockDequeue still block, until the holder's
        // node is switched off.
        blocker.Block(button);
        blocker.Block(button);
        blocker.Unblock(button);
        Tap();
        blocker.BlockEnqueue(forgetful);
        blocker.BlockEnqueue(forgetful);
        blocker.UnblockDequeue(forgetful);
        Tap();
        forgetful.Node.SetActive(false);
        Tap();
        Assert.Equal(["button", "blocker", "button"], taps);

        static void Tap()
        {
            Headless.Step(2);
            PointerScript.Click(Vector2.Zero);
        }
    }
}
