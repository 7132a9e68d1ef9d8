using Korvane.Town.Breed;
using Korvane.Town.Member.Training;

namespace Korvane.Services;

public sealed partial class Performer
{
    public Duets Duets { get; init; } = new();

    /// <summary>What the fourth, fifth and sixth prop must be, whether or not Billing has opened their places.</summary>
    public EquipmentType[] SubSlots { get; set; } = [EquipmentType.ring, EquipmentType.armor, EquipmentType.weapon];

    public bool IsAtFullLevel => Lesson.StarLevel >= Lessons.Last().StarLevel;

    /// <summary>In the plainest costume, and before any Duet.</summary>
    public int[] PlainLimits => [.. Natures[UnitId].Ids("Limit")];

    public int[] DrillLimits => [.. PlainLimits.Zip(Duets.LimitGains, (limit, gain) => (int)(limit * Avatar.GrowthRate) + gain)];

    internal TrainingMemberParameterModel DrilledFour => ToFour(Drilled);
    internal TrainingMemberParameterModel LimitFour => ToFour(DrillLimits);

    /// <summary>Makes room for a Duet to teach another Knack.</summary>
    public void Forget(int knackId)
    {
        if (Duets.KnacksTaught == 0 || Tables.PassiveSkill.Row(knackId).GroupId == 0 || !LearntKnackIds.Remove(knackId))
            throw Refusal.Outdated($"Knack {knackId} cannot be forgotten.");
        Duets.KnacksTaught--;
    }

    /// <summary>What that Billing leaves to chance. All else that it opens follows from its number.</summary>
    public void DrawWhatBillingBrings(int billing, Random dice)
    {
        foreach (var row in Tables.BreakthroughUnlockFunctionSetting.AllWith(row => row.Breakthrough, billing))
        {
            if (row.BreakthroughFunctionType == BreakthroughFunctionType.lot_talent_type)
                Talent = dice.Pick(Array.FindAll(Enum.GetValues<UnitTalentType>(), talent => talent != UnitTalentType.normal));
            else if (row.BreakthroughFunctionType == BreakthroughFunctionType.lot_passive_skill)
                TryLearn(LearntKnackIds, Unit.GetLotteryPassiveSkill(), dice);
        }
    }

    /// <summary>Adds one of the offered Knacks whose line is not among the known ones. False if there is none.</summary>
    internal bool TryLearn(List<int> knownIds, IEnumerable<PassiveSkillData> offered, Random dice)
    {
        var known = knownIds.ConvertAll(Tables.PassiveSkill.Row);
        var mayBeRare = known.Count(knack => knack.IsRare) < CommonSettingType.max_rare_passive_skill_quantity.ToValue();
        var open = offered.Where(knack => (mayBeRare || !knack.IsRare) && !known.Exists(own => own.GroupId == knack.GroupId)).ToList();
        if (open is [])
            return false;
        var lots = Tables.PassiveSkillLotGroup;
        knownIds.Add(dice.Draw(open, knack => lots.FirstWith(lot => lot.PassiveSkillGroupId, knack.GroupId)?.Weight ?? 1).Id);
        return true;
    }

    TrainingMemberParameterModel ToFour(int[] values) => new(Unit.UnitType, values[0], values[1], values[2], values[3]);
}
