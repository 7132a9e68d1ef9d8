/*
 * Holds an agreement id and its start time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class MasterAgreement
{
    public int id;
    public string start_at = "";
}
