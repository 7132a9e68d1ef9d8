/*
 * Resolves UniversalId to its row, which is kept once found.
 */
namespace MasterData;

public sealed partial class WorldGroupAssignmentData
{
    public UniversalData? Universal => field ??= Tables.Universal.FirstOrDefaultWithErrorLog(UniversalId);
}
