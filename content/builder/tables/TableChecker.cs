/*
 * Finds holes in the game data by running the code that reads it. RowReadings lists the properties
 * of the rows and MemberReadings the lookups by enumeration member, both as a name with a function
 * that is not yet run. Check runs these one by one on the current thread and gathers faults from
 * three sources: exceptions, log entries and missed text keys. The name of the reading under way
 * is shared with the two event handlers, which put it before what they hear.
 */
using System.Collections;
using System.Reflection;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>
/// Reads every required value of every row once, so that a hole in the game data shows here and not on a player's screen.
/// </summary>
public static class TableChecker
{
    /// <summary>Readings that hold for one kind of effect each, and rightly complain about the others.</summary>
    static readonly Dictionary<string, MemoriaEffectType> EffectReadings = new()
    {
        [nameof(MemoriaSkillEffectData.SetId)] = MemoriaEffectType.set_count_correction,
        [nameof(MemoriaSkillEffectData.SetCount)] = MemoriaEffectType.set_count_correction,
        [nameof(MemoriaSkillEffectData.ParameterUp)] = MemoriaEffectType.parameter_up,
        [nameof(MemoriaSkillEffectData.EventGainBonus)] = MemoriaEffectType.event_gain_bonus,
    };

    /// <summary>
    /// The types, besides those that IsOshiOrHime accepts, whose thumbnail is looked up in
    /// MemberReadings; a type in neither group is passed over there.
    /// </summary>
    static readonly ItemType[] ShownThroughViewOther =
    [
        ItemType.export_hime, ItemType.money, ItemType.gem, ItemType.remake_point, ItemType.legend_point, ItemType.vip_point,
        ItemType.stage_up_pass,
    ];

    /// <summary>What is missing, one line each. It listens to the log, which reports each fault once.</summary>
    public static List<string> Check(MasterDataManager tables)
    {
        List<string> faults = [];
        // Captured by both handlers, so it must be set before each reading starts, or a fault
        // would be listed under the reading before.
        var place = "";
        // Lookups such as type.ToValue() are handed no tables, so the given ones are put in use
        // for this thread first, and the readings have to stay on it.
        using var scope = tables.UseOnThisThread();
        Log.Written += NoteError;
        LocalizationText.KeyMissed += NoteKey;
        foreach (var (name, read) in RowReadings(tables).Concat(MemberReadings(tables)))
        {
            place = name;
            try
            {
                // A getter that returns a lazy sequence does no work until it is walked, so
                // counting it brings its faults out here. Null and values that are no sequence
                // need only the call itself.
                _ = (read() as IEnumerable)?.Cast<object>().Count();
            }
            catch (Exception failure)
            {
                // Reflection wraps what a getter throws in an exception of its own; the base
                // exception holds the real cause.
                faults.Add($"{place}: {failure.GetBaseException().Message}");
            }
        }
        // The events are static and would otherwise go on adding to this list after the check.
        Log.Written -= NoteError;
        LocalizationText.KeyMissed -= NoteKey;
        return faults;

        // Entries of every level but Info count as faults.
        void NoteError(LogEntry entry) => faults.AddRange(entry.Level == LogLevel.Info ? [] : [$"{place}: {entry.Message}"]);

        void NoteKey(string key) => faults.Add($"{place}: there is no text {key}");
    }

    /// <summary>
    /// Only pairs rows with properties; the getters run later, inside the try block of Check.
    /// </summary>
    static IEnumerable<(string Name, Func<object?> Read)> RowReadings(MasterDataManager tables)
    {
        foreach (var table in PackSchema.Tables.Keys)
        {
            // An array of any class can be seen as object[], so one path serves all tables. A
            // property that is null gives an empty array of object, which has no properties to
            // read.
            var rows = typeof(MasterDataManager).GetProperty(table)!.GetValue(tables) as object[] ?? [];
            // The array keeps its true element type at run time, so these are the properties of
            // the row's class and not of object.
            var properties = rows.GetType().GetElementType()!.GetProperties(BindingFlags.Public | BindingFlags.Instance);
            foreach (var (index, row) in rows.Index())
            {
                // Rows are counted from 1 in the name, so index 0 is reported as row 1. Row and
                // property are new variables in each turn, so the function still reads the right
                // pair when it runs later.
                foreach (var property in properties.Where(property => AppliesTo(row, property)))
                    yield return ($"{table} row {index + 1}, {property.Name}", () => property.GetValue(row));
            }
        }
    }

    /// <summary>
    /// A property without an entry in EffectReadings falls back to the effect's own type, which
    /// equals itself, so it is read for all effects. SetId is listed under set_count_correction, so
    /// it is skipped on an effect of type parameter_up.
    /// </summary>
    static bool AppliesTo(object row, PropertyInfo property) => row switch
    {
        MemoriaSkillEffectData effect => EffectReadings.GetValueOrDefault(property.Name, effect.EffectType) == effect.EffectType,
        // There is no player here whose items could be counted.
        RaidRankingEventPresentBonusData => property.Name != nameof(RaidRankingEventPresentBonusData.IsSufficientItem),
        _ => true,
    };

    /// <summary>The lookups that need a row or a text for every member of an enumeration.</summary>
    static IEnumerable<(string Name, Func<object?> Read)> MemberReadings(MasterDataManager tables) =>
    [
        .. Each<CommonSettingType>(type => type.ToValue()),
        .. Each<EquipmentSettingType>(type => type.ToValue()),
        .. Each<MultiPvpSettingType>(type => type.ToValue()),
        .. Each<MultiPvpTimeSettingType>(type => type.ToTimeOfDay()),
        .. Each<SeType>(type => tables.SoundSe[type]),
        .. Each<ErrorNameType>(type => type.ToErrorData()),
        .. Each<ApplicationRegion>(region => region.ToRegionTypeText() + region.ToRegionAndLanguageText()),
        .. Each<PlayerRankBonusType>(type =>
            type is PlayerRankBonusType.acquire_main_unit_battle_skill or PlayerRankBonusType.unlock_lesson_stage
                ? null
                : type.GetTargetRank()),
        .. Each<TutorialAdvType>(type => type.ResourcePath()),
        .. Each<TutorialMovieType>(type => type.ToPath()),
        .. Each<ItemType>(type => type == ItemType.consumable_item ? null : type.ToCategoryName()),
        .. Each<ItemType>(type => type.IsOshiOrHime() || ShownThroughViewOther.Contains(type) ? type.ToThumbnailId(0) : null),
        .. Each<ConsumableItemEffectType>(type => type.ToCategoryName()),
        .. Each<MedalCategoryType>(type => type.ToCategoryName()),
        .. Each<AddType>(type => type.GetParameterText(2) + LocalizationText.Get(type.ToParameterLocalizationKey(2))),
        .. Each<AvatarRarity>(rarity => rarity.ToName()),
        .. Each<UnitType>(type => type.ToName() + type.ToDescription()),
        .. Each<UnitTalentType>(type => (type.ToName(), type.ToPassiveSkill())),
        .. Each<UnitParameterType>(type => type.ToName()),
        .. Each<WeaponType>(type => type.ToName()),
        .. Each<EquipmentType>(type => (type.ToEquipmentTypeSetting(), type.ToCategoryName(EquipableUnitType.all))),
        .. Each<EquipmentGradeType>(grade => grade == EquipmentGradeType.none ? null : grade.ToName()),
        .. Each<RemakeEquipmentResultType>(type => type.Find()),
        .. Each<ProduceCampaignType>(type => type.ToWeekdayData()?.ToName()),
        .. Each<GachaAppearanceSourceType>(type => type.ToName()),
        .. Each<GachaPickupType>(type => type.ToName()),
        .. Each<StageUpPassType>(type => type.ToNoticeMessage()),
        .. Each<GameMode>(mode => mode.ToName() + mode.ToLimitedBonusName()),
        .. Each<AllUnitDeckType>(type => type.ToName()),
        .. Each<RaidType>(type => type.ToDropBonusRateLimit(0)),
        .. Each<RaidMode>(mode => mode.ToName()),
        .. Each<RaidEncoreEventDifficulty>(difficulty => difficulty.ToLocalizationValue()),
        .. Each<FlowerStandUnlockEffectType>(type => type.ToName()),
        .. Each<GvgClassType>(type => type.ToName() + type.ToClassGroupType().ToName()),
    ];

    /// <summary>
    /// Lists the members from the enumeration itself, so a new one is checked without a change
    /// here. The lookup waits inside a function, so a member that throws becomes one fault under
    /// its own name, such as "ItemType.gem", and the rest are still read. A lookup that answers
    /// null, as for ItemType.consumable_item and its category name, passes as nothing to check.
    /// </summary>
    static IEnumerable<(string, Func<object?>)> Each<T>(Func<T, object?> read) where T : struct, Enum =>
        Enum.GetValues<T>().Select(member => ($"{typeof(T).Name}.{member}", (Func<object?>)(() => read(member))));
}
