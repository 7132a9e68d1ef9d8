/*
 * Starts the walks for all features and languages once, when the first test asks for the Lazy
 * value. Each test then awaits the task of its own pair, whose text is empty if there were no
 * problems.
 */
using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>Every stop of the tour, in both languages. The pictures go to artifacts/tour.</summary>
public sealed class TourTests
{
    static readonly string[] Languages = ["en", "ja"];

    static readonly Lazy<Dictionary<(string, string), Task<string>>> Problems =
        new(() => Walks.Start(Languages, Content.Sources.PathOf("artifacts/tour")));

    public static MatrixTheoryData<string, string> Features => new(Walks.Features, Languages);

    [Theory, MemberData(nameof(Features))]
    public async Task ItsStopsShowNoProblem(string feature, string language)
    {
        var problems = await Problems.Value[(feature, language)];
        Assert.True(problems is "", problems);
    }
}
