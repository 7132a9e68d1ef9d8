/*
 * Tests the emblem's start time against server time; no end time is involved.
 */
namespace MasterData;

public sealed partial class ProfileEmblemData
{
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);
}
