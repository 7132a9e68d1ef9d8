/*
 * Opens one closed view of each type except Resident from the town, and checks that it reports
 * itself as closed and that Back leads home again.
 */
using Index = Pellox.Views.Index;

namespace Korvane.Tests;

public sealed class ClosedViewsTests(ITestOutputHelper output) : SessionTest
{
    [Fact]
    public void EveryPlaceThatIsStillClosedSaysSoAndLetsThePlayerGo()
    {
        Game.GoToTown();
        var closed = Index.Closed.ToList();
        output.WriteLine($"{closed.Count} of {Index.Entries.Count} views are still closed:\n{string.Join('\n', closed)}");

        // One of each kind will do, since they share the notice.
        var samples = closed.Where(name => Index.Entries[name].Type != ViewType.Resident).DistinctBy(name => Index.Entries[name].Type);
        foreach (var name in samples)
        {
            Game.Views.Push(name);
            Game.Settle();
            Assert.Equal(ViewFailure.Closed, ((BaseView)Game.Views.TopView!).Failure);
            // Each round has to end at TownHome, because the next view is pushed from there.
            Game.Back();
            Assert.Equal("TownHome", Game.TopViewName);
        }
    }
}
