/*
 * Checks the rules behind the battle screen without opening it: the audience gauge, the timeline
 * built from a log, the choice of tips, the status filter, the reward cells and the saved form of
 * a battle. The constructor loads the real tables, which the tips and states are drawn from. Small
 * factories at the end build bare avatars and units, and the timeline test uses a context whose
 * dance ids are left out.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;
using static MasterData.BattleActionEffectType;

namespace Korvane.Tests;

public sealed class BattleRulesTests : EngineTest
{
    readonly MasterDataManager tables;

    public BattleRulesTests() => tables = GameData.UseReal();

    /// <summary>
    /// Equal HP isolates the effect of the turns: 50 with none or six left, but 26 with three left.
    /// A side without HP gives 0 or 100 when no turns remain.
    /// </summary>
    [Theory]
    [InlineData(780, 780, 0, 50)]
    [InlineData(780, 280, 0, 79)]
    [InlineData(780, 780, 3, 26)]
    [InlineData(780, 780, 6, 50)]
    [InlineData(290, 780, 0, 22)]
    [InlineData(780, 0, 0, 100)]
    [InlineData(0, 780, 0, 0)]
    public void TheHouseLeansByHpAndByTheTurnsThatAreLeft(int playerHp, int enemyHp, int remainingTurns, int percentage)
    {
        Avatar[] avatars = [Stray(isPlayer: true), Stray(isPlayer: false)];
        avatars[0].SetCurrentHp(playerHp);
        avatars[1].SetCurrentHp(enemyHp);

        var gauge = new AppealGaugeCalculator(avatars, remainingTurns);

        // A gauge that has just been built has a percentage but must not yet report a movement.
        Assert.Equal((percentage, false), (gauge.Percentage, gauge.HasMoved));
    }

    [Fact]
    public void TheTimelineKeepsTheLogsOrderDelaysCuresAndEndsEverySong()
    {
        // The cure and the blow share the time 1500; the cure must appear 250 ms later than the
        // blow yet stay ahead of it in the list.
        BattleEffectLog[] song = [At(use_skill, "a", 1200), At(recover_hp, "a", 1500), At(damage, "b", 1500)];
        BattleEffectLog[] lastWords =
            [At(use_dead_unit_skill, "a", 2000), At(damage, "b", 2100), At(use_dead_unit_skill, "b", 2200), At(damage, "a", 2300)];
        var context = new ContextWithoutPlayer
        {
            BattleResult = new PlaybackBattleResult
            {
                gameMode = GameMode.stage,
                realtimeBattleResource = new() { opening_seconds = 3 },
                realtimeBattleResult = new()
                {
                    attack_unit_deck = new() { forward_units = [Unit("a")] },
                    defense_unit_deck = new() { forward_units = [Unit("b")] },
                    turn_logs = [Turn(1, song), Turn(1, []), Turn(2, lastWords)],
                },
            },
        };

        // Times count from the three-second opening, so 1200 becomes 4200. A song ends 1000 ms
        // after its last logged effect, 4500 to 5500, whatever the delayed cure at 4750. The empty
        // second log of turn 1 adds no entry, and turn 2 begins at 4500, when the last effect of
        // turn 1 fell. The names are the performers', not the targets', so the blow on b reads as
        // a.
        Assert.Equal(
            "turn 3000, a 4200, a 4750, a 4500, end a 5500, turn 4500, a 5000, a 5100, end a 6100, b 5200, b 5300, end b 6300",
            string.Join(", ", context.BattleActions.Select(entry => entry switch
            {
                BattleEffectAction effect => effect.UnitUuid,
                BattleEndSkillAction end => $"end {end.Avatar.Uuid}",
                _ => "turn",
            } + $" {entry.StartMilliseconds}")));

        static BattleEffectLog At(BattleActionEffectType type, string uuid, int milliseconds) =>
            new() { effect_type = (int)type, unit_uuid = uuid, effect_start_milliseconds = milliseconds };

        // Each action log belongs to a, so in the last turn the entries under b can only come from
        // the use_dead_unit_skill effect that names b.
        static BattleTurnLog Turn(int number, BattleEffectLog[] effects) =>
            new() { turn_number = number, action_logs = [new() { unit_uuid = "a", effect_logs = effects }] };
    }

    /// <summary>
    /// Boss at rank 1 runs through 1, 3 and 4 before starting over; rank 60 adds tip 2, and
    /// pvp_defense adds tip 6.
    /// </summary>
    [Theory]
    [InlineData(GameMode.boss, 1, new[] { 1, 3, 4, 1, 3 })]
    [InlineData(GameMode.boss, 60, new[] { 1, 2, 3, 4, 1 })]
    [InlineData(GameMode.pvp_defense, 60, new[] { 1, 2, 3, 4, 6, 1 })]
    [InlineData(GameMode.gvg, 60, new[] { 1, 2, 3, 4, 1 })]
    public void EachLossBringsANewTipThatFitsAndThenTheOldOnesInTurn(GameMode mode, int rank, int[] expected)
    {
        var seen = new FailedTipsSave.DisplayedTips();

        // The query is lazy and changes seen: each step must record its tip before the next is
        // chosen. It is enumerated once, by ToArray, since a second pass would carry on from the
        // tips already seen.
        var shown = expected.Select(_ =>
        {
            var tip = ResultFailedTipsEffect.Choose(mode, seen, clearedStageNumber: 0, rank)!;
            seen.Setup(tip.Id);
            return tip.Id;
        });

        Assert.Equal(expected, shown.ToArray());
    }

    [Fact]
    public void EveryStateIsFoundByExactlyOneChipAndEveryChipFindsSome()
    {
        var avatar = Stray(isPlayer: true);
        foreach (var state in tables.BattleUnitState.Reverse())
            avatar.SetStatus(state.Id, remainingActionCount: 1, isInfinite: false, unitStateEntity: null, state);

        var found = Enumerable.Range(0, 5).Select(chip => AvatarStatusSortFilter.GetStatusList(Only(chip), avatar)).ToList();

        Assert.All(found, Assert.NotEmpty);
        // The avatar carries each state of the table, and each chip is asked alone. A state found
        // by two chips pushes the sum above the table's length, and one found by none pulls it
        // below.
        Assert.Equal(tables.BattleUnitState.Length, found.Sum(list => list.Count));

        static FilterData Only(int chip) => new("") { Infos = { new() { CategoryIndex = 0, EnableFilters = [chip] } } };
    }

    [Fact]
    public void RareFindsComeFirstAndEqualPropsShareACell()
    {
        var reward = new ProduceReward
        {
            after_money = 40,
            drop_items = [Item(1), Item(2)],
            drop_equipments = [Prop(1, own: 71), Prop(2, own: 72), Prop(1, own: 73)],
        };

        var cells = ResultDropItemList.CreateCellParameters(reward, [new(ItemType.consumable_item, 2, ProduceDropRarityType.high)]);

        // Each item went from 2 to 5, hence 3. The high-rarity item leads, money follows under id
        // 0, and the two props of equipment 1 merge into one cell that keeps the first one's own
        // id, 71.
        Assert.Equal(
            [(2, 3, true), (1, 3, false), (0, 40, false), (71, 2, false), (72, 1, false)],
            cells.Select(cell => (cell.ItemId, (int)cell.Quantity, cell.IsRare)));

        static ItemUpdatedItem Item(int id) =>
            new() { type = (int)ItemType.consumable_item, id = id, before_quantity = 2, after_quantity = 5 };

        static EquipmentEquipment Prop(int id, int own) => new() { equipment_id = id, player_equipment_id = own };
    }

    [Fact]
    public void ABattleSurvivesBeingWrittenDown()
    {
        var battle = new PlaybackBattleResult { gameMode = GameMode.boss, battleEndMilliseconds = 9000 };
        (battle.realtimeBattleResult.battle_result_type, battle.realtimeBattleResource.deck_name) = ((int)BattleResultType.win, "Lot");

        // The battle is written and read back with the settings for stored records; the win is set
        // as a raw type and read through IsWin, and a missing reward must stay null.
        var read = PlaybackBattleData.CreateFromJson(RecordJson.Stored.Write(new PlaybackBattleData(battle, reward: null)));

        var result = read.BattleResult;
        Assert.Equal((GameMode.boss, 9000, true, "Lot"), (result.GameMode, result.BattleEndMilliseconds, result.RealtimeBattleResult.IsWin,
            result.BattleResource.deck_name));
        Assert.Null(read.Reward);
    }

    static Avatar Stray(bool isPlayer) => new(GameMode.stage, Unit("a"), isPlayer, FieldType.Forward, order: 0);

    static BattleUnitInfo Unit(string uuid) => new() { uuid = uuid, unit_type = (int)BattleUnitType.npc_unit, unit_id = 1, max_hp = 780 };

    sealed class ContextWithoutPlayer() : StateContextBase(new CanvasGroup(), new(), new())
    {
        /// <summary>
        /// Nothing is created here, so the timeline can be built from a result holding two bare
        /// units.
        /// </summary>
        protected override void CreateDanceUuIds() { }
    }
}
