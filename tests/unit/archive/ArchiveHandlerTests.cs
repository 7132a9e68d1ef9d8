/*
 * Sends archive requests to the local server as a signed-in player and compares answers, stock and
 * bonuses. One group of tests covers the rank steps of a character, which are collected in order
 * and ask for deeds; others cover bought voice lines and presents given at tea. The ledger is
 * edited directly to set up what would take long to earn. Ask expects a request to succeed and
 * Refused expects it to fail, so the order of the calls is part of each test.
 */
using Korvane.Services;
using Korvane.Town.Archive;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class ArchiveHandlerTests : PlayerTest
{
    const int Neri = 101, Bram = 102, Bun = 301, Kite = 306;

    static ArchiveEntity Archive => EntityRepository.Get<ArchiveEntity>();

    [Theory]
    [InlineData(1012)] // not the next step
    [InlineData(1021)] // never met
    [InlineData(9999)]
    public void AStepThatIsNotReadyIsRefused(int conditionId)
    {
        SignIn(Preset.New);
        Refused(Unlock(conditionId));
    }

    [Fact]
    public void AStepIsCollectedOnceAndTheNextAsksForItsDeeds()
    {
        SignIn(Preset.New);
        // Lessons are filled for the whole troupe, so that the number of shows alone decides about
        // step 1012 below.
        Services.Game.EditPlayer(ledger => ledger.Player.Troupe.ForEach(one => one.LessonPoints = one.Lessons.Last().TotalLessonPoint));
        Ask(Unlock(1011));
        Refused(Unlock(1011));
        // One show short of the hundred that the step asks for; the next edit supplies it.
        Services.Game.EditPlayer(ledger => ledger.Player.ShowsByUnitId[Neri] = 99);
        Refused(Unlock(1012));
        Services.Game.EditPlayer(ledger => ledger.Player.ShowsByUnitId[Neri] = 100);
        Ask(Unlock(1012));
        Assert.True(Archive.IsPossessionStill(1011));
    }

    [Fact]
    public void AStepThatWasEarnedStaysWhenOnlyALesserCopyIsLeft()
    {
        SignIn(Preset.New);
        // Step 1011 counts as collected and the shows suffice, so the refusal that follows is due
        // to the lessons.
        Services.Game.EditPlayer(ledger => (ledger.Player.Friendships[Neri], ledger.Player.ShowsByUnitId[Neri]) = (1, 100));
        Refused(Unlock(1012));
        var copyId = 0;
        Services.Game.EditPlayer(ledger =>
        {
            // A second copy of the same character completes the lessons and is then given away.
            // The step must still be granted, although the remaining copy never reached it.
            var copy = ledger.Player.Welcome(Neri, ledger.Now);
            (copyId, copy.LessonPoints) = (copy.Id, copy.Lessons.Last().TotalLessonPoint);
        });
        Ask(new UnitDisassembleRequest { player_sub_unit_ids = [copyId], is_confirmed = true });
        Ask(Unlock(1012));
    }

    [Fact]
    public void AWeaponsBonusReachesEverybodyWithThatWeaponAndNobodyElse()
    {
        SignIn(Preset.Veteran);
        // Three steps are behind her, which makes 1014 the next, and the shows are enough for it.
        Services.Game.EditPlayer(ledger => (ledger.Player.Friendships[Neri], ledger.Player.ShowsByUnitId[Neri]) = (3, 2000));
        // The rates from before are kept, because other bonuses may already be in them; only the
        // difference is compared.
        var before = Ask(new UnitListRequest()).sub_units.ToDictionary(unit => unit.id, unit => unit.battle_parameter_up_rate.max_attack);
        var weapon = MasterDataManager.Current.SubUnit.First(unit => unit.Id == Neri).WeaponType;

        Ask(Unlock(1014));

        // Units with her weapon type gain 0.01 and the others exactly nothing, within rounding.
        Assert.All(Units, unit => Assert.Equal(
            unit.character.WeaponType == weapon ? 0.01 : 0, unit.battle_parameter_up_rate.max_attack - before[unit.id], 0.0001));
        AssertBothSidesAgree();
    }

    [Fact]
    public void StepsAreListedReadyFirstAndBonusesComeFromTheRanksThatAreHandedOver()
    {
        SignIn(Preset.New);
        Archive.UpdateCharacterRankConditionStatus([new() { sub_unit_id = Neri, character_rank_condition_type = 1, value = 2000 }]);
        // The current condition is 1013, so steps 1 to 3 are collected. They move behind 4 to 7,
        // and step 4 leads the list as ready.
        var ranks = new ArchiveCharacterRank(Neri, [new() { character_id = Neri, current_condition_id = 1013, max_star_level = 30 }]);

        var steps = Assert.Single(ArchiveCharacterRankTabModel.CreateTabModels(ranks)).RewardModels;
        Assert.Equal([4, 5, 6, 7, 1, 2, 3], steps.Select(step => step.Condition.Order));
        Assert.Equal(RankUpStatus.Already, steps[0].Status);

        // The lookup gives ranks for one character and null for the others, who must then add
        // nothing.
        var bonus = CharacterRankBonusModel.Of(MasterDataManager.Current.SubUnit[0], id => id == Neri ? ranks : null);
        Assert.Equal(((2, 2), (0, 3)), (bonus[UnitParameterType.max_hp], bonus[UnitParameterType.attack]));
    }

    [Fact]
    public void ALineIsPaidForOnceAndOnlyOfSomebodyWhoHasJoined()
    {
        SignIn(Preset.New);
        var coins = Me.money;
        Refused(new ArchiveVoiceBuyRequest { voice_ids = [Bram * 100 + 1] });
        // The same line named twice in one request costs 1000 coins once. The refused request
        // before it, for somebody who has not joined, costs nothing.
        Ask(new ArchiveVoiceBuyRequest { voice_ids = [10101, 10101] });
        Assert.Equal(coins - 1000, Me.money);
    }

    /// <summary>
    /// Zero, a negative number and one beyond any stock must fail, even for a veteran who owns
    /// much.
    /// </summary>
    [Theory]
    [InlineData(Bun, 0)]
    [InlineData(Bun, -5)]
    [InlineData(Bun, long.MaxValue)]
    [InlineData(319, 1)] // a medal, but no present
    public void WhatIsNoGiftIsRefused(int medalId, long quantity)
    {
        SignIn(Preset.Veteran);
        Refused(Give(medalId, quantity));
    }

    [Fact]
    public void EachRankOfTeaPaysOnceAndPointsStopAtTheLast()
    {
        SignIn(Preset.New);
        EntityRepository.Set(new PresentPartyEntity(MasterDataManager.Current.PresentParty[0]));
        // Enough medals for every gift below, so the last refusal is not for want of stock.
        Services.Game.EditPlayer(ledger => ledger.Give(new Goods(ItemType.medal, Kite, 500), new Goods(ItemType.medal, Bun, 10)));

        // Five buns give 50 points, so the next five reach 100 and the first prize.
        Assert.Equal(50, Ask(Give(Bun, 5)).after_point);
        Assert.Contains(Ask(Give(Bun, 5)).updated_items, IsFirstPrize);
        // Twenty kites at 15 points lift 100 to 400. The prize reached by the jump is paid, and
        // the first is not paid again.
        var jump = Ask(Give(Kite, 20));
        Assert.Equal(400, jump.after_point);
        Assert.Contains(jump.updated_items, item => item is { ItemType: ItemType.still, id: 7 });
        Assert.DoesNotContain(jump.updated_items, IsFirstPrize);
        Assert.DoesNotContain(Ask(Give(Kite, 1)).updated_items, item => item.Gain > 0);
        // 415 points and another 3000 would make 3415, but the count stops at 1500, after which
        // further gifts are refused.
        Assert.Equal(1500, Ask(Give(Kite, 200)).after_point);
        Refused(Give(Kite, 1));

        static bool IsFirstPrize(ItemUpdatedItem item) => item is { ItemType: ItemType.consumable_item, id: 1 };
    }

    [Fact]
    public void TeaBeginsAnewWithTheNextSeason()
    {
        SignIn(Preset.Veteran);
        // The second round lies in the next season. Points carried over would make 100 there
        // instead of 50.
        foreach (var days in (int[])[0, 14])
        {
            Wait(TimeSpan.FromDays(days));
            SignIn();
            EntityRepository.Set(new PresentPartyEntity(MasterDataManager.Current.PresentParty[0]));
            Assert.Equal(50, Ask(Give(Bun, 5)).after_point);
        }
    }

    static UnitCharacterRankUnlockRequest Unlock(int conditionId) => new() { unlock_character_rank_condition_id = conditionId };

    static PresentPartyPresentRequest Give(int medalId, long quantity) =>
        new() { target_member_id = 1, present_items = [new() { type = (int)ItemType.medal, id = medalId, quantity = quantity }] };
}
