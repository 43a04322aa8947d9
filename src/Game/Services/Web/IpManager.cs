namespace Dusmere.Game;

using System.Linq;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

/// <summary>The computer's own address, read from its network cards: asking a name server would be a connection.</summary>
public sealed class IpManager : Singleton<IpManager>
{
    private const string NoAddress = "getIpFialure";

    public string GetIp()
    {
        try
        {
            return NetworkInterface.GetAllNetworkInterfaces()
                .SelectMany(static card => card.GetIPProperties().UnicastAddresses, static (_, entry) => entry.Address)
                .Where(static address => address.AddressFamily == AddressFamily.InterNetwork)
                .OrderBy(IPAddress.IsLoopback)
                .FirstOrDefault()?.ToString() ?? NoAddress;
        }
        catch (NetworkInformationException)
        {
            return NoAddress;
        }
    }
}
