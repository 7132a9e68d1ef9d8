/*
 * Fills one singer's display from a unit: its ground, figure, name, level line and traits.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>One of the two who are to sing, alive on the ground of their light.</summary>
public sealed class BreedPerformer : Component
{
    public PerformerGround ground = null!;
    public PerformerFigure figure = null!;
    public Text nameText = null!;
    public Text breedLevelText = null!;
    public BreedTraits traits = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        ground.Setup(unit);
        figure.Setup(unit.character.unit_id);
        nameText.Set(unit.SubUnitAvatar?.Name);
        // A unit locked for breeding shows its breakthrough in place of a breed level. For the
        // others BreedLevel falls back to the lowest level when there is no record.
        breedLevelText.Value = unit.character.IsLockedBreed
            ? LocalizationText.Format("duet.billing", unit.character.breakthrough)
            : LocalizationText.Format("duet.level", unit.BreedLevel);
        traits.Setup(new(unit.character));
    }
}
