/*
 * Checks the test harness itself: that client and services run on one clock, that opening an
 * unusable view fails loudly, and that service code cannot reach client state. Other tests of the
 * whole game would mislead if these did not hold.
 */
using Korvane.Services;
using Korvane.Tour;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>What all tests of the whole game rely on.</summary>
public sealed class GameSessionTests : SessionTest
{
    [Fact]
    public void BothSidesShareAClockThatOnlyFramesMoveAlsoWhileAnAnswerIsSlow()
    {
        Game.GoToTown();
        var before = ServerDateTime.Now;
        Assert.Equal(FrameClock.Day, DateOnly.FromDateTime(before.Date));

        Game.Pass(TimeSpan.FromMinutes(10));
        Game.Services.Faults.Add(new Fault("/api/agreement/status", FaultKind.Slow) { Delay = TimeSpan.FromSeconds(20) });
        new AgreementStatusRequest().ToTask().AddToTaskQueue();
        Game.Settle();

        // Ten minutes passed plus a delay of 20 seconds make 620, and up to five more are allowed
        // for the frames in between.
        Assert.InRange((Game.Services.Clock.Now - before).TotalSeconds, 620, 625);
        Assert.Equal(0, (Game.Services.Clock.Now - ServerDateTime.Now).TotalSeconds, 0.1);
    }

    [Fact]
    public void AViewThatShowsOnlyANoticeFailsTheStop()
    {
        Game.GoToTown();
        Assert.Contains("only a notice", Assert.Throws<InvalidOperationException>(() => Game.Open("Misspelt")).Message);
        // The failed view also leaves reported problems, which are expected here and taken away.
        Game.TakeProblems();
    }

    [Fact]
    public void AHandlerCannotReadTheClientsClockOrEntities()
    {
        // Client state stays closed to this thread until the end of the method, so both reads must
        // throw.
        using var serving = ClientState.CloseToThisThread();
        Assert.Throws<InvalidOperationException>(() => GameDay.Today);
        Assert.Throws<InvalidOperationException>(EntityRepository.GetOrNull<PlayerEntity>);
    }
}
