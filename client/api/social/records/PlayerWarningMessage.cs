/*
 * Carries a warning text and its insertion time, also as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerWarningMessage
{
    public string inserted_at = "";
    public string text = "";
}
