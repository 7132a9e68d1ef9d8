using Korvane.Town.Breed;

namespace Korvane.Services;

/// <summary>Draws what a Duet makes of its lead, from the odds and the lists that the client shows.</summary>
sealed class DuetDraw(Performer lead, Performer partner, Random dice)
{
    /// <summary>Of the plain limit: what each mark of harmony, and one more, adds to all four limits.</summary>
    const double GainPerStep = 0.01;

    /// <summary>Of the plain limit: what a bundle of stubs adds to the parameter that is its owner's style.</summary>
    const double GainPerBundle = 0.02;

    readonly UnitCharacter leadNow = Parameters.Of(lead, []).character;
    readonly UnitCharacter partnerNow = Parameters.Of(partner, []).character;

    /// <summary>The same performer twice agrees in everything; otherwise the Light counts a quarter, and so does the weapon.</summary>
    public static float Likeness(Performer one, Performer other) => one.UnitId == other.UnitId ? 1
        : (one.Unit.ElementType == other.Unit.ElementType ? 0.25f : 0) + (one.Unit.WeaponType == other.Unit.WeaponType ? 0.25f : 0);

    /// <summary>What the limits gain from the two voices and from these stubs.</summary>
    public int[] Gains(int[] stubUnitIds)
    {
        var likeness = Likeness(lead, partner);
        var step = Tables.BreedStatusUp.Where(row => row.DuplicationRate <= likeness).MaxBy(row => row.DuplicationRate)?.Step ?? 0;
        var bundles = stubUnitIds.CountBy(id => (int)Tables.SubUnit.Row(id).UnitType - 1).ToDictionary();
        return [.. lead.PlainLimits.Select((limit, index) =>
            (int)Math.Round(limit * GainPerStep * (step + 1)) + (int)Math.Round(limit * GainPerBundle) * bundles.GetValueOrDefault(index))];
    }

    public OpenDuet Sing(int[] stubUnitIds, int dropId)
    {
        var odds = new BreedProbabilityModel(leadNow, partnerNow, dropId);
        var duet = new OpenDuet
        {
            PerformerId = lead.Id,
            LimitGains = Gains(stubUnitIds),
            StubBundles = stubUnitIds.Length,
            Talent = Draw(odds.TalentTypeTable, lead.Talent),
            SubSlots = [.. lead.SubSlots.Select((type, slot) => Draw(odds.EquipmentTypeTable.ElementAtOrDefault(slot) ?? [], type))],

            // A performer's songs share one level.
            SongLevel = lead.SongLevel + (Happens(BreedActiveSkillCandidatesModel.Evolution(leadNow, partnerNow, 0).Chance) ? 1 : 0),
            FormerKnackIds = [.. lead.LearntKnackIds],
            LearntKnackIds = [.. lead.LearntKnackIds],
            KnacksTaught = lead.Duets.KnacksTaught,
        };
        DrawKnacks(duet);
        return duet;
    }

    bool Happens(float chance) => dice.NextDouble() < chance;

    T Draw<T>(BreedChance<T>[] odds, T otherwise) => odds is [] ? otherwise : dice.Draw(odds, chance => chance.Probability).Type;

    void DrawKnacks(OpenDuet duet)
    {
        var (lists, known, taught) = (new BreedPassiveSkillLearnableModel(leadNow, partnerNow), duet.LearntKnackIds, duet.KnacksTaught);
        foreach (var better in lists.UpgradeSkills)
        {
            var own = lists.BasePassiveSkills.First(knack => knack.GroupId == better.GroupId);
            var theirs = lists.PartnerSkills.First(knack => knack.GroupId == better.GroupId);
            var (ownLevel, theirLevel) = (own.PassiveSkillGroupLevel!.Level, theirs.PassiveSkillGroupLevel!.Level);
            if (Happens(BreedPassiveSkillUtility.UpgradeProbability(ownLevel, theirLevel)))
                known[known.IndexOf(own.Id)] = better.Id;
        }

        var forgetting = Tables.BreedForgettingPassiveSkill.AllWith(row => row.AcquiredNumberByBreed, taught);
        var increases = Tables.BreedIncreasePassiveSkill.AllWith(row => row.AcquiredNumberByBreed, taught);
        if (forgetting is [] || increases is [])
            return;
        var lost = Math.Min(taught, dice.Draw(forgetting, row => row.Weight).ForgetPassiveSkillNumber);
        foreach (var knack in lists.BasePassiveSkills.Where(knack => knack.GroupId != 0).OrderBy(_ => dice.Next()).Take(lost))
            duet.KnacksTaught -= known.RemoveAll(id => Tables.PassiveSkill.Row(id).GroupId == knack.GroupId);
        for (var gained = dice.Draw(increases, row => row.Weight).IncreasePassiveSkillNumber; gained > 0; gained--)
            duet.KnacksTaught += lead.TryLearn(known, lists.LearnableSkills, dice) ? 1 : 0;
    }
}
