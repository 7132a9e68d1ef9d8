/*
 * Checks which effects the container keeps after they have played. The same path is spawned three
 * times in turn, each time waiting for the callback and then letting the effect run out.
 */
using Pellox.Common;
using Pellox.Timelines;

namespace Korvane.Tests;

public sealed class EffectContainerTests : SessionTest
{
    [Fact]
    public void AToggledEffectIsKeptForTheNextTimeAndAKilledOneIsNot()
    {
        const string path = "Effects/Common/Eff_Common_001/Eff_Common_001";
        Game.GoToTitle();
        var container = CommonOverlayObjects.Create().effectContainer;
        var spawned = new List<Timeline?>();
        foreach (var type in new[] { HandleType.OneshotToggle, HandleType.OneshotToggle, HandleType.OneshotKill })
        {
            // The callback may come some frames later, so the count taken before the spawn tells
            // when the new effect has arrived.
            var count = spawned.Count;
            container.Spawn(path, type, isPlay: true, spawned.Add);
            Assert.True(Headless.RunUntil(() => spawned.Count > count));
            Assert.True(spawned[^1]!.Node.ActiveInHierarchy);
            Headless.Run(3);
        }
        Assert.Same(spawned[0], spawned[1]);
        // The single child left is the toggled effect, switched off and ready for reuse; the
        // killed one is gone from the container.
        Assert.False(Assert.Single(container.Node.Children).ActiveSelf);
        Assert.True(spawned[2]!.IsDestroyed);
    }
}
