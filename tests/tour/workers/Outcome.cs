namespace Korvane.Tour;

/// <summary>How one piece of a run has ended: a stop, a class of tests, a seed of the soak.</summary>
public sealed record Outcome(int Passed = 0, int Failed = 0, int Skipped = 0)
{
    /// <summary>What further pieces can be made of, such as the routes that a stop calls.</summary>
    public string[] Findings { get; init; } = [];

    public string[] ShownViews { get; init; } = [];

    /// <summary>Tells the problems of a single walk, if it had any.</summary>
    public static Outcome Of(string walk, List<string> problems)
    {
        if (problems is [])
            return new(Passed: 1);
        Console.Error.WriteLine($"{walk}: {string.Join("\n", problems)}");
        return new(Failed: 1);
    }

    /// <summary>Tells the sum, and answers the program's exit status. A run in which nothing was tried has failed.</summary>
    public static int Conclude(IReadOnlyCollection<Outcome> all)
    {
        var (passed, failed) = (all.Sum(outcome => outcome.Passed), all.Sum(outcome => outcome.Failed));
        Console.WriteLine($"{passed} passed, {failed} failed, {all.Sum(outcome => outcome.Skipped)} skipped");
        return failed == 0 && passed > 0 ? 0 : 1;
    }
}
