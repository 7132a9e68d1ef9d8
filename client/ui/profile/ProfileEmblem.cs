namespace Pellox.Common;

/// <summary>A player's nickname with its badge.</summary>
public sealed class ProfileEmblem : Component
{
    public UITextureLoader emblemTexLoader = null!;
    public Text emblemName = null!;

    public void SetupById(int id) => Setup(MasterDataManager.Current.ProfileEmblem.FirstOrDefault(id));

    /// <summary>Without a row it keeps its room but is not seen, so that a reused cell never shows its last player's nickname.</summary>
    public void Setup(ProfileEmblemData? emblem)
    {
        Node.IsConcealed = emblem is null;
        if (emblem is null)
            return;
        emblemName.Value = emblem.Name;
        emblemTexLoader.Show(PathType.Emblem, emblem.ResourceId);
    }
}
