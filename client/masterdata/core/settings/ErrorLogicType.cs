/*
 * Selects how the client reacts to a server error; ErrorData assigns one to each code.
 */
namespace MasterData;

public enum ErrorLogicType
{
    Title = 1,
    Back = 2,
    BackAndRefresh = 3,
    Retry = 4,
    UniqueHandle = 5,
    Signup = 6,
    RefreshToken = 7,
    SessionRevoked = 8,
    ShowToast = 9,
    Maintenance = 10,
    Home = 11,
    HomeAndLeaveGuild = 12,
}
