using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>Every stop of the tour, in both languages. The pictures go to artifacts/tour.</summary>
public sealed class TourTests
{
    public static MatrixTheoryData<string, string> Stops => new(Stop.All.Select(stop => stop.Name), ["en", "ja"]);

    [Theory, MemberData(nameof(Stops))]
    public void StopShowsNoProblem(string name, string language)
    {
        var problems = Stop.All.Single(stop => stop.Name == name).Visit(language, Content.Sources.PathOf("artifacts/tour"));
        Assert.True(problems is [], string.Join('\n', problems));
    }
}
