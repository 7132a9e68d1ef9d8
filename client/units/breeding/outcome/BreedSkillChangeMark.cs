namespace Korvane.Town.Breed;

/// <summary>Says what a breeding does to a skill. Its state is named after the change, and it is hidden where there is none.</summary>
public sealed class BreedSkillChangeMark : Component
{
    public void Setup(SkillChangeType type)
    {
        Node.SetActive(type != SkillChangeType.Same);
        Node.SetStateOf(type);
    }
}
