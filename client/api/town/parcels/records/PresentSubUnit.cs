/*
 * Describes the unit inside a present; unit_id tells whether there is one.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentSubUnit
{
    public int avatar_id;
    public int talent_type;
    public long token_id;
    public int unit_id;
}
