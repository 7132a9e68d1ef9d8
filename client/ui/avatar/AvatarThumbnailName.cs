/*
 * Puts a caption on an inner cell that does the drawing. The Setup without a flag takes the
 * avatar's name and makes the cell non-interactable, while the others use the model's name or the
 * one handed in.
 */
namespace Pellox.Common;

/// <summary>An <see cref="AvatarThumbnailCell"/> with a name under it.</summary>
public sealed class AvatarThumbnailName : InfiniteGridCell
{
    public AvatarThumbnailCell cell = null!;
    public Text labelText = null!;

    public void Setup(IAvatarThumbnailCell model)
    {
        cell.Setup(model, isInteractable: false);
        labelText.Set(model.Avatar.Name);
    }

    public void Setup(IAvatarThumbnailCell model, bool isInteractable)
    {
        cell.Setup(model, isInteractable);
        labelText.Set(model.Name);
    }

    public void Setup(IAvatarThumbnail battleUnit, string name, int number)
    {
        cell.Setup(battleUnit, number);
        labelText.Set(name);
    }
}
