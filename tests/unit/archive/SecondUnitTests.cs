/*
 * Drives the archive pages through clicks for a character who owns two units, a case made by
 * amending the tables. The constructor prepares tables and ranks, opens the scrapbook and enters
 * the first member's page, so each test starts there. The tests then follow the outfit choice, the
 * voice list and the rank sheet, each of which must tell unit 105 from the character's first one.
 */
using System.Text.RegularExpressions;
using Korvane.Services;
using Korvane.Town.Archive;
using Pellox.Common;

namespace Korvane.Tests;

/// <summary>Every performer is one kind of unit so far. Here Corvin's unit, with its bow and its steps, is Neri's second.</summary>
public sealed class SecondUnitTests : SessionTest
{
    const int Neri = 101, SecondUnit = 105;

    public SecondUnitTests()
    {
        Game.GoToTown(Preset.Veteran);
        // Row 105 of SubUnit and its voices and rank conditions move to character 101, and its
        // Gallery row ends in false instead of true. The bow is appended to the rank rows, so the
        // new WeaponTypeId heading has to come after the last column for the values to line up.
        GameData.UseAmended(
            ("SubUnit", rows => rows.Replace("\n105,105,", "\n105,101,")),
            ("Gallery", rows => Regex.Replace(rows, "(?m)^(105,.*)true$", "$1false")),
            ("CharacterRankCondition", rows => Regex.Replace(rows, @"(?m)^(105\d),105,(.*)$", $"$1,101,$2,{(int)WeaponType.bow}")
                .Replace("RequiredBreedCount", "RequiredBreedCount,WeaponTypeId")),
            ("Voice", rows => Regex.Replace(rows, @"(?m)^(105\d\d),105,", "$1,101,")));
        CharacterPlayerCharacterRank[] ranks = [];
        Game.Services.Game.EditPlayer(ledger =>
        {
            // The friendship goes before the ranks are computed, yet RanksOf must still return an
            // entry for 105, because the lookup below relies on finding one to hand over to Neri.
            ledger.Player.Friendships.Remove(SecondUnit);
            ranks = ArchiveHandlers.RanksOf(ledger.Player);
        });
        Array.Find(ranks, rank => rank.character_id == SecondUnit)!.character_id = Neri;
        new ArchiveIndexResponse { player_character_ranks = ranks }.OnFinishResponse();

        Game.Click("@menu.scrapbook");
        ClickCell(Game.Layer<TownArchiveLayer>().characterScroll, 0);
        // The tests click on this page at once, so the constructor waits until its opening
        // animation is over.
        Game.WaitFor(() => Game.Layer<TownArchiveMemberLayer>().IsAnimationCompleted);
    }

    [Fact]
    public void TheChosenOutfitIsKeptForThePageAndTheIndex()
    {
        var page = Game.Layer<TownArchiveMemberLayer>();
        Game.Click("unitChangeButton");
        ClickCell(page.galleryChoice.thumbnailList.scroll, 1);
        Game.Back();
        // The first Back closes only the outfit choice; the same page object must be on top again
        // and hold the new unit.
        Assert.Equal(("TownArchiveMember", SecondUnit), (Game.TopViewName, page.characterSlide.SelectSubUnitId));

        Game.Back();
        Assert.Equal(SecondUnit, Game.Layer<TownArchiveLayer>().Models[0].SubUnitId);
    }

    [Fact]
    public void EachUnitHasLinesOfItsOwn()
    {
        Game.Click("voiceButton");
        var voices = Game.Layer<TownArchiveVoiceLayer>();
        ClickCell(voices.unitList.scroll, 1);

        // Assert.All passes on an empty list, so the list must first be shown to have lines.
        Assert.NotEmpty(voices.Voices);
        Assert.All(voices.Voices, voice => Assert.True(voice.ContainsSubUnitId(SecondUnit)));
    }

    [Fact]
    public void EachWeaponHasALadderAndABadgeOfItsOwn()
    {
        Game.Click("rankUpButton");
        var sheet = Game.Layer<TownArchiveCharacterRankDialogLayer>();
        // The sheet opens on the spear ladder; the active badge at index 1 shows that the other
        // tab is marked before anyone opens it.
        Assert.All(sheet.Steps, step => Assert.Equal(WeaponType.spear, step.Condition.WeaponType));
        Assert.True(sheet.tabBadges[1].Node.ActiveInHierarchy);

        Game.Click("@bow");
        // Condition 1051 is one of the rows given the bow above, and its status comes from the
        // rank entry moved to Neri.
        Assert.Equal((1051, RankUpStatus.Already), (sheet.Steps[0].Condition.Id, sheet.Steps[0].Status));
    }

    /// <summary>
    /// Cells are matched by their Index, not by their place in the cell list; First throws if the
    /// wanted cell is not in that list.
    /// </summary>
    void ClickCell(InfiniteGridScroll list, int index) => Game.Click(list.GetCellList().First(cell => cell.Index == index));
}
