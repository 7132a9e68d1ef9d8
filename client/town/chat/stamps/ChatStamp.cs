namespace Pellox.Common.Chat;

/// <summary>A stamp's picture, perhaps with its word. One that the player doesn't own is in the state grey.</summary>
public sealed class ChatStamp : Component
{
    public UITextureLoader textureLoader = null!;
    public Text? word;

    public void Setup(int resourceId, string? name = null)
    {
        textureLoader.Show(PathType.ChatStamp, resourceId);
        word?.Value = name ?? "";
    }

    public void Setup(StampModel model)
    {
        Setup(model.StampResourceId, model.Name);
        Node.SetState(States.Grey, !model.HasStampItem);
    }
}
