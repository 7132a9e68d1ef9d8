namespace Korvane.Town.Breed;

/// <summary>How many fragments of a kind are left to choose.</summary>
public sealed class BreedFragmentCell : CustomizeAvatarThumbnailCellBase
{
    public Text remainingText = null!;
}
