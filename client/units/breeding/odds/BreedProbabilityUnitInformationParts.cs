namespace Korvane.Town.Breed;

/// <summary>One of the two above the odds: what they bring to them.</summary>
public sealed class BreedProbabilityUnitInformationParts : Component
{
    public AvatarThumbnail thumbnail = null!;
    public BreedTraits traits = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        thumbnail.Setup(new AvatarThumbnailModel(unit));
        traits.Setup(new(unit.character));
    }
}
