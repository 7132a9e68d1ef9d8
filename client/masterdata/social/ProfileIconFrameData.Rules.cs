/*
 * Treats a CharacterId other than 0 as a limit to that character.
 */
namespace MasterData;

public sealed partial class ProfileIconFrameData
{
    public bool HasCharacterLimit => CharacterId != 0;
}
