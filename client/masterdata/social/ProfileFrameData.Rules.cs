namespace MasterData;

public sealed partial class ProfileFrameData
{
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    public bool HasCharacterLimit => CharacterId != 0;

    public ProfileFrameResourceRelationCharacterData[] RelationFrameResources =>
        field ??= IsRelationCharacter ? Tables.ProfileFrameResourceRelationCharacter.AllWith(row => row.ProfileFrameId, Id) : [];

    /// <summary>Null when the picture depends on the character and that character has none.</summary>
    public string? GetResourceId(int characterId) =>
        IsRelationCharacter ? RelationFrameResources.FirstWith(row => row.CharacterId, characterId)?.ResourceId : ResourceId;
}
