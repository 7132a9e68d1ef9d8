/*
 * Lists the client reactions a GvgErrorCodeData row can assign to its code.
 */
namespace MasterData;

public enum GvgErrorLogicType
{
    Home = 1,
    Retry = 2,
    UniqueHandle = 3,
    ShowToast = 4,
}
