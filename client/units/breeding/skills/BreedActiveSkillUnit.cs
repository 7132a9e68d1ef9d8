namespace Korvane.Town.Breed;

/// <summary>What one of the two has in an active skill slot. It holds the state "empty" if that is nothing, or nobody is there.</summary>
public sealed class BreedActiveSkillUnit : Component
{
    public AvatarThumbnail thumbnail = null!;
    public BreedActiveSkillCandidateCell skill = null!;

    public void Setup(UnitPlayerSubUnit? unit, int slot)
    {
        var level = unit?.character.BattleSkillLevels.ElementAtOrDefault(slot);
        Node.SetState("empty", level is null);
        thumbnail.Node.SetActive(unit is not null);
        if (unit is not null)
            thumbnail.Setup(new AvatarThumbnailModel(unit));
        if (level is null)
            return;
        var tags = Array.ConvertAll(level.LocalizedCharacteritics, name => new SkillTag.Parameter(name, IsEnabledColor: true));
        skill.Setup(new(level, tags), unit);
    }
}
