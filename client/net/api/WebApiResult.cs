namespace Thandry.Services.Network;

/// <summary>How a call ended. The members that begin with k are masks for the groups above them.</summary>
[Flags]
public enum WebApiResult : uint
{
    None = 0x0,
    InternalExpiredTokenError = 0x10,
    InternalCheckMaintenance = 0x20,
    kInternalResult = 0xF0,
    Success = 0x100,
    MustErrorHandle = 0x200,
    Broken = 0x400,
    kLocalResult = 0xFF00,
    ServerError = 0x10000,
    UpdateResource = 0x20000,
    Interrupt = 0x40000,
    kGrobalResult = 0xFF0000,
    Maintenance = 0x1000000,
    UpdateApplication = 0x2000000,
    ExpiredSessionError = 0x4000000,
    InvalidDeviceError = 0x8000000,
    kUnableToContinue = 0xF000000,
    UnknownError = 0x10000000,
    ParseError = 0x20000000,
    InvalidContentType = 0x40000000,
    kCreticalError = 0xF0000000,
    kAll = 0xFFFFFF00,
}
