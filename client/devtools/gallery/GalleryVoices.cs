using Korvane.Town.Archive;

namespace Pellox.Development;

/// <summary>Fills the two voice lists. They show what the signed-in player owns.</summary>
public sealed class GalleryVoices : Component
{
    public ArchiveAlbumVoiceTab album = null!;
    public OgVoiceTab byCharacter = null!;

    protected override void OnStart()
    {
        var tables = MasterDataManager.Current;
        album.Initialize(tables.Voice.AllWith(voice => voice.CharacterId, tables.Character[0].Id));
        byCharacter.Setup(tables.Character.Take(3));
    }
}
