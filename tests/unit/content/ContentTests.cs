/*
 * Collects the problems of the built content, its layouts and its texts as lists, and passes only
 * when each list is empty; a failure prints one problem per line.
 */
using Korvane.Content;
using Korvane.Tour;

namespace Korvane.Tests;

public sealed class ContentTests : ContentTest
{
    [Fact]
    public void AllContentBuilds() => AssertNone(BuiltContent.Ensure().Errors);

    [Fact]
    public void NoLayoutHasAMistakeOrAnUnknownText()
    {
        BuiltContent.OpenLayouts();
        AssertNone(BuiltContent.CheckLayouts());
    }

    /// <summary>
    /// Fails a key with exactly one empty text; two empty ones pass.
    /// </summary>
    [Fact]
    public void EveryTextIsThereInBothLanguages() =>
        AssertNone([.. TextStep.ReadAll().Where(row => (row.English == "") != (row.Japanese == "")).Select(row => row.Key)]);

    static void AssertNone(IReadOnlyList<string> problems) => Assert.True(problems.Count == 0, string.Join('\n', problems));
}
