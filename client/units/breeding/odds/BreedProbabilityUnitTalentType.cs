namespace Korvane.Town.Breed;

/// <summary>The chance of one talent type. It holds the state "bonus" if the chosen item favours it.</summary>
public sealed class BreedProbabilityUnitTalentType : Component
{
    public UnitTalentIcon talentIcon = null!;
    public Text nameText = null!;
    public Text probabilityText = null!;

    public void Setup(UnitTalentType type, float probability, bool isBonus)
    {
        talentIcon.Setup(type);
        nameText.Set(type.ToName());
        probabilityText.Set(probability);
        Node.SetState("bonus", isBonus);
    }
}
