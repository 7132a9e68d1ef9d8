/*
 * Keeps what a troupe member has reached in a few stored values and derives the rest from the
 * tables with each reading. Billing limits the levels and, through Unlocked, opens slots, songs
 * and knacks; the lesson points pick the level, and the costume's rarity decides which costume
 * knacks count. No property stores what it derives, so a changed value shows at once, but whoever
 * needs a result repeatedly should keep it.
 */
namespace Korvane.Services;

/// <summary>One member of a troupe: how far they have grown. <see cref="Parameters"/> turns that into strength.</summary>
public sealed partial class Performer
{
    /// <summary>
    /// By unit id. An id that stands twice in the sheet makes the first use of this class fail.
    /// </summary>
    static readonly Dictionary<int, Sheet.Line> Natures = Sheets.Read("Performers").ToDictionary(line => line.Whole("Id"));

    public int Id { get; set; }
    public int UnitId { get; init; }
    public int AvatarId { get; set; }
    public DateTimeOffset JoinedAt { get; set; }
    public int Billing { get; set; }
    /// <summary>
    /// The total, from which the level follows. Points beyond what Billing allows are not lost:
    /// once it rises, they may lift the level at once.
    /// </summary>
    public int LessonPoints { get; set; }
    public int SongLevel { get; set; } = 1;
    public UnitTalentType Talent { get; set; } = UnitTalentType.normal;

    /// <summary>Might, Grace, Wit and Pluck.</summary>
    public int[] Drilled { get; set; } = [];

    /// <summary>Those beyond the performer's own, the Flair's and the costume's.</summary>
    public List<int> LearntKnackIds { get; init; } = [];

    public SubUnitData Unit => Tables.SubUnit.Row(UnitId);
    public SubUnitAvatarData Avatar => Tables.SubUnitAvatar.Row(AvatarId);

    /// <summary>
    /// Relies on the rising order of Lessons. With levels that begin at 0, 100 and 250, 130 points
    /// give the second. It throws if no level is reached.
    /// </summary>
    public LessonData Lesson => Lessons.Last(row => row.TotalLessonPoint <= LessonPoints);

    /// <summary>The levels that the present Billing allows.</summary>
    public IEnumerable<LessonData> Lessons
    {
        get
        {
            var groupId = Unit.LessonGroupId;
            return Tables.Lesson.Where(row => row.LessonGroupId == groupId && row.Breakthrough <= Billing).OrderBy(row => row.StarLevel);
        }
    }

    /// <summary>What may be worn in the slots 1, 2, 3 and so on.</summary>
    public EquipmentType[] Slots =>
    [
        EquipmentType.weapon, EquipmentType.armor, EquipmentType.ring,
        .. SubSlots[..Unlocked(BreakthroughFunctionType.open_sub_equipment_slots)],
    ];

    /// <summary>
    /// The first song is there from the start, the second once the unlocked value is 2. For each,
    /// the last row in table order that the song level reaches is taken.
    /// </summary>
    public long[] SongLevelIds => [..
        from groupId in new[] { Unit.ActiveSkillLearningGroupIds1[0], Unit.ActiveSkillLearningGroupIds2[0] }
            .Take(Math.Max(1, Unlocked(BreakthroughFunctionType.lot_battle_skill)))
        let songId = Tables.BattleSkillLearningDetail.First(row => row.BattleSkillLearningGroupId == groupId).BattleSkillId
        select Tables.BattleSkillLevel.Last(row => row.BattleSkillId == songId && row.ToLevel <= SongLevel).Id];

    /// <summary>
    /// An id may come more than once, for example if a learnt knack is also the costume's, so
    /// Parameters removes the doubles.
    /// </summary>
    public IEnumerable<int> KnackIds
    {
        get
        {
            if (Unlocked(BreakthroughFunctionType.set_passive_skill_group) > 0 && Unit.UniquePassiveSkill is { } own)
                yield return own.Id;
            if (Unlocked(BreakthroughFunctionType.active_talent_passive_skill) > 0)
                yield return Tables.TalentPassiveSkill.First(row => row.TalentType == Talent).PassiveSkillId;
            // Plainer costumes count along with the one worn: at rarity 3, the knacks of 1 and 2
            // stay.
            var ofCostumes =
                Costumes(UnitId).Where(avatar => avatar.Rarity <= Avatar.Rarity).SelectMany(avatar => avatar.AvatarPassiveSkills);
            foreach (var id in ofCostumes.Select(knack => knack.PassiveSkillId).Concat(LearntKnackIds))
                yield return id;
        }
    }

    /// <summary>From the plainest up.</summary>
    public static SubUnitAvatarData[] Costumes(int unitId) =>
        [.. Tables.SubUnitAvatar.AllWith(avatar => avatar.WearableSubUnitId, unitId).OrderBy(avatar => avatar.Rarity)];

    /// <summary>Whoever can be drilled further also begins with more.</summary>
    public static Performer Newcomer(int id, int unitId, DateTimeOffset now)
    {
        // The plainest one. Its growth rate multiplies the starting values, and fractions are
        // dropped: 105 at a rate of 1.5 begins at 157.
        var costume = Costumes(unitId)[0];
        return new()
        {
            Id = id,
            UnitId = unitId,
            AvatarId = costume.Id,
            JoinedAt = now,
            Drilled = [.. Natures[unitId].Ids("Start").Select(start => (int)(start * costume.GrowthRate))],
        };
    }

    /// <summary>
    /// The last fitting row in table order wins, so rows must rise with Billing. If Billing 2 gives
    /// 1 and 4 gives 2, then 3 still gives 1. Without a row it is 0, which means locked.
    /// </summary>
    int Unlocked(BreakthroughFunctionType function) => Tables.BreakthroughUnlockFunctionSetting
        .LastOrDefault(row => row.BreakthroughFunctionType == function && row.Breakthrough <= Billing)?.Value ?? 0;
}
