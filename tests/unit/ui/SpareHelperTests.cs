/*
 * Checks small helpers that have little to do with each other: cutting text, rating devices,
 * choosing media paths, converting loader properties and awaiting messages. Most are plain calls
 * with a table of cases, and only the text needs a widget.
 */
using Pellox.Common;
using Pellox.SceneLoaders;

namespace Korvane.Tests;

public sealed class SpareHelperTests : WidgetTest
{
    [Theory]
    [InlineData(5, "abcde", 5)]
    [InlineData(5, "abcdefgh", 6)]
    [InlineData(5, "abcd🙂efg", 5)]
    [InlineData(0, "abcdefgh", 8)]
    [InlineData(-1, "abcdefgh", 8)]
    public void ATextBeyondItsLimitKeepsItsHeadAndAnEllipsis(int limit, string words, int shown)
    {
        // Eight letters with a limit of 5 become five and an ellipsis, 6 in all. The emoji takes
        // two chars and would be split at 5, so it goes whole and leaves 4+1. Zero or less means
        // no limit.
        var text = Show<Text>($"Test: Text characterLimit={limit} omitFormatLocalizationKey=text_omit_format");
        text.SetDirectText(words);
        Assert.Equal(shown, text.CharacterCount);
    }

    /// <summary>
    /// The second number counts too: iPad11,7 is below iPad11,1.
    /// </summary>
    [Theory]
    [InlineData("iPhone8,4", SpecLevel.Low)]
    [InlineData("iPhone9,1", SpecLevel.Medium)]
    [InlineData("iPhone12,1", SpecLevel.High)]
    [InlineData("iPod9,1", SpecLevel.Low)]
    [InlineData("iPad7,5", SpecLevel.Low)]
    [InlineData("iPad11,7", SpecLevel.Medium)]
    [InlineData("iPad11,1", SpecLevel.High)]
    [InlineData("Other1,1", SpecLevel.High)]
    [InlineData("iPhone", SpecLevel.Unknown)]
    public void AModelsNumbersTellItsStrength(string model, SpecLevel level) => Assert.Equal(level, DeviceChecker.GetSpecIOS(model));

    /// <summary>
    /// The folder counts only at the start of the path.
    /// </summary>
    [Theory]
    [InlineData("Sounds/BGM/home", true)]
    [InlineData("Movies/Opening", true)]
    [InlineData("Sounds/SE/Movies/click", false)]
    public void MusicAndMoviesCountForRights(string path, bool counts) => Assert.Equal(counts, JasracUtility.IsCountTarget(path));

    [Fact]
    public void AShortCutTravelsInAnyBag()
    {
        var bag = new LoaderProperties { ShortCutViewInfo = "TownHome" }.As<ShopTopProperties>();
        Assert.Equal("TownHome", bag.As<LoaderProperties>().ShortCutViewInfo);
    }

    [Fact]
    public void AnAwaitedMessageLastsUntilTheSlowestListenerIsDone()
    {
        var (broker, now) = (new Broker(), 0);
        broker.SubscribeAwaited<int>(end => Wait.Until(() => now >= end));
        broker.SubscribeAwaited<int>(end => Wait.Until(() => now >= 2 * end));
        // A listener that returns null gives nothing to wait for. The others end at 3 and 6, so at
        // 5 the delivery still waits.
        broker.SubscribeAwaited<int>(_ => null);
        var delivery = broker.PublishAwaited(3);
        now = 5;
        Assert.True(delivery.KeepWaiting);
        now = 6;
        Assert.False(delivery.KeepWaiting);
    }
}
