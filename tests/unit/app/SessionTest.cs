using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>Gives a test the whole game, and fails it on any problem that it has not taken away.</summary>
public abstract class SessionTest : IDisposable
{
    protected GameSession Game { get; } = new();

    public void Dispose()
    {
        var problems = Game.TakeProblems();
        Game.Dispose();
        Assert.True(problems is [], string.Join('\n', problems));
    }
}
