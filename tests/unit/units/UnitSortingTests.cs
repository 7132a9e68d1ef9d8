/*
 * Runs the sort and filter code for member lists and deck selection on small hand-made rows and on
 * the units of a real deck. The Row record implements the model interfaces of both
 * MemberSortFilter and UnitSortFilter, so the same four rows go through both and their differing
 * tie-breaks show. Filter builds the filter data from category and selection pairs. The last test
 * goes through the master data instead and checks the states offered for filtering.
 */
using Korvane.Common.Filter;
using Korvane.Services;
using Korvane.Town.Member;
using Korvane.Town.Member.Top;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class UnitSortingTests : PlayerTest
{
    /// <summary>Neri in Gold twice, Neri in Lantern, and Bram, as (id, costume, Presence, day of joining).</summary>
    static Row[] Four => [new(1, 1014, 500, 1), new(2, 1014, 500, 2), new(3, 1015, 500, 3), new(4, 1024, 900, 3)];

    /// <summary>
    /// Rows 1 to 3 tie at 500. Flipping the direction moves row 4 from first to last, but the tied
    /// rows keep their order: 3, 1, 2 in the owned list and 3, 2, 1 among the portraits. For Get
    /// the days already part rows 1 and 2, so both lists agree.
    /// </summary>
    [Theory]
    [InlineData(SortType.TotalPower, false, "4312", "4321")]
    [InlineData(SortType.TotalPower, true, "3124", "3214")]
    [InlineData(SortType.Get, false, "3421", "3421")]
    [InlineData(SortType.Rarity, false, "3412", "3421")]
    [InlineData(SortType.Rarity, true, "4123", "4213")]
    public void OnlyTheFirstKeyFollowsTheDirection(SortType type, bool isAscending, string owned, string portraits)
    {
        SignIn(Preset.New);
        var sort = new SortData("", isAscending, (int)type);
        Assert.Equal(owned, string.Concat(MemberSortFilter.ExecuteSort(Four, sort).Select(row => row.Id)));
        Assert.Equal(portraits, string.Concat(UnitSortFilter.ExecuteSort(Four, sort).Select(row => row.Id)));
    }

    [Fact]
    public void CategoriesNarrowEachOtherButNeverHideWhatIsChosen()
    {
        SignIn(Preset.New);
        // Values within a category are alternatives, so spear or axe will do, while a row has to
        // pass each category that restricts it. The empty selection in category 2 restricts
        // nothing.
        var filter = Filter((0, [(int)WeaponType.spear, (int)WeaponType.axe]), (1, [(int)AvatarRarity.ssr]), (2, []), (7, [1]));
        // Row 5 stays in the result through IgnoreFilter, whatever the categories say.
        Row[] rows = [.. Four, new(5, 1025, 1, 1) { IgnoreFilter = true }];
        Assert.Equal([1, 2, 5], MemberSortFilter.ExecuteFilter(rows, filter).Select(row => row.Id));
    }

    [Fact]
    public void TheCastStaysInFrontOfThoseWhoCanBringAState()
    {
        SignIn(Preset.Veteran);
        var (deck, states) = (EntityRepository.Get<DeckEntity>().ProduceDeck!, new BattleStateFilter());
        // Reversed, so that the deck's order in the result must come from the code under test and
        // not from the input.
        MemberTopAvatarIconModel[] all =
            [.. deck.Teams.SelectMany(team => team.TeamUnits).Reverse().Select(unit => new MemberTopAvatarIconModel(unit))];
        const int attackUp = 1;

        var shown = DeckMemberSortFilter
            .ExecuteSortFilter(all, Filter(((int)DeckMemberSortFilter.FilterType.Buff, [attackUp])), new("", true, 0), states).ToList();

        Assert.Equal(deck.SubUnits, shown.Take(12).Select(model => model.TeamUnit));
        // At least 13 means that somebody follows the 12 of the deck, without which the next check
        // would pass on an empty list. The upper bound shows that the filter removed a good part.
        Assert.InRange(shown.Count, 13, all.Length / 2);
        Assert.All(shown.Skip(12), model => Assert.Contains(attackUp, SongsOf(model.SubPlayerUnit.Unit!).SelectMany(states.GetStateIds)));

        static long[] SongsOf(SubUnitData unit) => [.. unit.LearningActiveSkillLevelIds1, .. unit.LearningActiveSkillLevelIds2];
    }

    [Fact]
    public void EveryStateOnOfferFitsSomebody()
    {
        SignIn(Preset.New);
        var (tables, states) = (MasterDataManager.Current, new BattleStateFilter());
        // A state that no costume matches would offer the player a filter with an empty result.
        // Special passives are looked up by a different method than the other states, hence the
        // choice per row.
        Assert.All(tables.BattleStateFilterSetting, row => Assert.Contains(tables.SubUnitAvatar, avatar =>
            row.FilterCategory == FilterCategory.SpecialPassive
                ? states.EnableAddStateEffectPassiveSkill(avatar.Id, [BattleStateFilter.ValueOf(row)])
                : states.EnableStateId(avatar.Id, [BattleStateFilter.ValueOf(row)])));
    }

    static FilterData Filter(params (int Category, int[] Selected)[] categories)
    {
        var filter = new FilterData("");
        filter.Infos.AddRange(categories.Select(each => new FilterInfo { CategoryIndex = each.Category, EnableFilters = each.Selected }));
        return filter;
    }

    sealed record Row(int Id, int AvatarId, int TotalBattlePoint, int Day) : MemberSortFilter.IModel, UnitSortFilter.IModel
    {
        /// <summary>
        /// Built anew on each access, so changes to a returned unit are lost. The unit id is the
        /// costume id without its last digit, 1014 / 10 = 101, and Day has to be a single digit to
        /// give a valid date.
        /// </summary>
        public IPlayerUnit PlayerUnit => new UnitPlayerSubUnit
        {
            id = Id,
            character = new()
            {
                avatar_id = AvatarId, unit_id = AvatarId / 10, character_id = AvatarId / 10, total_battle_point = TotalBattlePoint,
                inserted_at = $"2025-01-0{Day}T12:00:00+09:00",
            },
        };

        public bool IgnoreFilter { get; init; }
        public bool IsBonusUnit => false;
        public string Phonetic => "";
        public DateTimeOffset InsertedAt => PlayerUnit.Character.InsertedAt;
        public ThumbnailModel ThumbnailModel => new(PlayerUnit);
    }
}
