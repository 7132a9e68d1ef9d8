/*
 * Reads one reaction with its message, voice cue and 3D motion, and presents the motion as an
 * IAvatarOutGameMotionData. What that interface asks for beyond the table's columns is answered
 * with constants.
 */
namespace MasterData;

public sealed partial class PresentPartyReactionData(ColumnReader row) : MasterRow(row), IMasterData, IAvatarOutGameMotionData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#プレゼントリアクション";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Id of a regular or of a present party character, as PresentPartyMemberData.Reactions
    /// searches for both here.
    /// </summary>
    public int CharacterId { get; } = row.Int();
    public PresentPartyReactionType ReactionType { get; } = row.Enum<PresentPartyReactionType>();
    public string Message { get => Tables.Translate(field); } = row.Words();
    public string CueName { get; } = row.String();
    public string Motion3dName { get; } = row.String();

    string IMasterData.TableName => TableName;
    int IAvatarOutGameMotionData.LoopCount => 0;
    string IAvatarOutGameMotionData.ResourceName => Motion3dName;
    bool IAvatarOutGameMotionData.IsDefault => false;
    bool IAvatarOutGameMotionData.IgnoreRandomPlay => true;
}
