/*
 * Checks how the first day's progress is stored, resumed, skipped and repaired, and how its scenes
 * read. Several tests set a step on the current TutorialManager and ask it what follows; others
 * play the first day through the game until a condition holds. One walks through the story sheets
 * themselves without playing them. Tests that touch stored progress reach the title first and set
 * the step after that.
 */
using Korvane.Content;
using Korvane.Tutorial;
using Pellox.AppConfigurations;
using Pellox.Common;
using static MasterData.TutorialStepType;

namespace Korvane.Tests;

public sealed class TutorialProgressTests : SessionTest
{
    /// <summary>
    /// Looked up anew at each use, so a test that restarts the game does not hold on to an earlier
    /// manager.
    /// </summary>
    static TutorialManager Tutorial => TutorialManager.Current;

    [Fact]
    public void ARestartFallsBackToAStepWhoseViewCanBeginThere()
    {
        Game.GoToTitle();
        (TutorialStepType Reached, TutorialStepType Resumed)[] cases =
        [
            (Option, Start), (OpeningMovie, OpeningMovie), (AfterDemoProduceAdv, AfterDemoProduce), (AvatarFragmentTips, MemberFragment),
            (MemberJoin2, DeckEditGuide), (FromDeckEditBackToHome, BeforeProduceAdv), (EquipmentEnhanceTips, EquipmentEnhance),
        ];
        // A step that can begin by itself resumes at itself, as OpeningMovie does; one in the
        // middle of a view is led to another step, as AvatarFragmentTips is to MemberFragment.
        foreach (var (reached, resumed) in cases)
        {
            Tutorial.SetStep(reached);
            Assert.Equal(resumed, Tutorial.GetReturnPointStep());
        }
    }

    [Fact]
    public void OnlyWhatWasFinishedElsewhereCanBeSkippedAndOnlyAtItsStart()
    {
        Game.GoToTitle();
        Tutorial.SetStep(Option);
        Assert.False(Tutorial.CanTutorialSkip);

        // The id next to the current one stands for another world, so the finished progress
        // belongs to somewhere else and the own step is still Option.
        TutorialProgressInformation.Change(WorldSettings.CurrentWorldId + 1, other => other.step = End);
        Assert.True(Tutorial.CanTutorialSkip);

        Tutorial.SetStep(OpeningMovie);
        Assert.False(Tutorial.CanTutorialSkip);
    }

    [Fact]
    public void ProgressThatCannotBeTrustedCountsAsNone()
    {
        Game.GoToTitle();
        // An outdated version number, JSON that breaks off, a list with a null entry and a JSON
        // null: each has to be read as Start without throwing.
        Action[] damages =
        [
            () => Settings.SetInt(PlayerPrefsKeys.TutorialVersion, 0),
            () => Settings.SetString(PlayerPrefsKeys.TutorialProgressInformation, """{"informationList":[{"worldId":"""),
            () => Settings.SetString(PlayerPrefsKeys.TutorialProgressInformation, """{"informationList":[null]}"""),
            () => Settings.SetString(PlayerPrefsKeys.TutorialProgressInformation, "null"),
        ];
        foreach (var damage in damages)
        {
            // Sound progress is written before each damage, so every case is judged alone and
            // Start cannot be left over from the round before.
            Tutorial.SetStep(ProduceGuide);
            damage();
            Assert.Equal(Start, Tutorial.CurrentStep);
        }
    }

    /// <summary>
    /// The limit counts UTF-16 units, and the fish takes two. "abc🐟" has five, and a cut after four
    /// would split the fish, so it goes entirely; in "ab🐟e" the fish ends exactly at four and
    /// stays.
    /// </summary>
    [Theory]
    [InlineData("abcd", "abcd")]
    [InlineData("abcde", "abcd")]
    [InlineData("abc🐟", "abc")]
    [InlineData("ab🐟e", "ab🐟")]
    public void ANameIsNeverCutWithinALetter(string typed, string kept) => Assert.Equal(kept, TutorialInputNameDialogLayer.Cut(typed, 4));

    [Fact]
    public void NoSceneOfTheFirstDayTalksForMoreThanTwoPagesWithoutAChoice()
    {
        Game.GoToTitle();
        foreach (var row in MasterDataManager.Current.TutorialAdv)
        {
            var file = $"content/stories/{row.FileName}.csv";
            var lines = new Sheet(file, Sources.ReadText(file)).Lines.ToList();
            Walk(0, pages: 0);

            // Follows every path from a line on, with the number of pages read since the last
            // choice. A Selection starts its target at 0 and the walk also goes on below it; a
            // Jump takes the count along and ends this walk, because the lines after it are not
            // reached that way.
            void Walk(int from, int pages)
            {
                foreach (var line in lines.Skip(from))
                {
                    var command = line["Command"];
                    if (command is "Selection" or "Jump")
                        Walk(lines.FindIndex(label => label["Command"] == $"*{line["Arg1"]}"), command is "Jump" ? pages : 0);
                    if (command is "Jump")
                        return;

                    // Only a line with English text counts as a page, and a Title does not. Page,
                    // page, Selection, page gives 1, 2, 0, 1 and passes; a third page in a row
                    // fails.
                    pages = command is "Selection" ? 0 : command is not "Title" && line["en"] is not "" ? pages + 1 : pages;
                    Assert.True(pages <= 2, $"{file} goes on with: {line["en"]}");
                }
            }
        }
    }

    [Fact]
    public void TheCannedPlayerLeavesNoIdOnTheDeviceAndTheHarbourListKnowsTheName()
    {
        Game.BeginFirstDay();
        Game.PlayFirstDay("Wet Socks", until: () => Tutorial.CurrentStep == OpeningMovie);
        Game.Start();
        Game.GoToTitle();
        Assert.Equal("", PlayerEntity.PlayerShortId);

        Game.Click("serverPlate");
        Assert.True(Game.Shows("Wet Socks"));
    }

    [Fact]
    public void WhoeverJoinsOnTheFirstEveningSaysSoAlsoWhenItIsPlayedInTheMorning()
    {
        // Nine hours back turns the hour of play into morning, while the words looked for below
        // are still those of "dusk".
        Game.Services.Clock.Now = Game.Services.Clock.Now.AddHours(-9);
        Game.GoToTitle();
        Tutorial.SetStep(MemberFragment);
        Game.BeginFirstDay();
        foreach (var joiner in TutorialUtility.Joiners)
        {
            var words = LocalizationText.Get(VoiceExtensions.WordsKey(joiner.ItemId, "dusk"));
            Game.PlayFirstDay(until: () => Game.Shows(words));
            Assert.True(Game.Shows(words), words);
        }
    }

    [Fact]
    public void AMissingFightLeadsToTheTitleAndCostsNoProgress()
    {
        Game.GoToTitle();
        Tutorial.SetStep(DemoProduce);
        // Single demands exactly one matching file, so the test stops here if the fight is renamed
        // or split.
        var fights = DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).Files
            .Single(file => file.OriginalPath.Contains("ProduceBattle", StringComparison.OrdinalIgnoreCase));
        Game.Services.Faults.Add($"/{fights.DownloadPath}=404");
        Game.BeginFirstDay();
        Game.WaitFor(() => Game.Shows("@firstday.broken"), "the word that the show is missing");
        Game.Settle();
        Game.TakeProblems();

        Game.Services.Faults.Clear();
        Game.Press(Game.Pressables()[0]);
        Game.BeginFirstDay();
        // The comparison relies on the declared order of the steps; getting past DemoProduce shows
        // that play went on from there after the failure.
        Game.PlayFirstDay(until: () => Tutorial.CurrentStep > DemoProduce);
    }
}
