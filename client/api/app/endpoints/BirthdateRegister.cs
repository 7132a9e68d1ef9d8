/*
 * Sends a birthdate as three separate integers, which stay 0 until the caller sets them, and
 * receives an age.
 */
namespace Korvane.Network.Apis;

public sealed partial class BirthdateRegisterRequest : ApiRequest<BirthdateRegisterRequest, BirthdateRegisterResponse>
{
    public int day;
    public int month;
    public int year;

    public override string GetPath => "/api/birthdate/register";
}

public sealed partial class BirthdateRegisterResponse : ApiResponse<BirthdateRegisterRequest, BirthdateRegisterResponse>
{
    public int age;
}
