/*
 * Holds an exported Hime amount and the export time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class TokenExportHimeToken
{
    public int amount;
    public string exported_at = "";
}
